/*
 * Turns the current character special into a pack, made anew at each call, whose Until keeps it on
 * sale without a campaign.
 */
using static Laneway.Characters;

namespace Laneway;

public sealed partial record Pack
{
    /// <summary>The runner who is sold for less these days, if there is one.</summary>
    public static Pack? Sale
    {
        get
        {
            if (CharacterSpecialsInfo.Current is not { IsSound: true } sale || World.Current.Clock.UtcNow < sale.start_date)
                return null;
            var currency = sale.unlockType == UnlockType.keys ? InAppData.DataType.Key : InAppData.DataType.Coin;
            // The discount is the part still to pay, and the cast drops fractions: 0.7 of 999
            // costs 699.
            return new("CharSpecialsPopup", LanguageKey.CHARACTERS_BUY_SALE, "dusk", new(currency, (int)(sale.discount * sale.price)))
            {
                Runner = sale.characterType,
                Until = sale.end_date,
                FullPrice = sale.price,
            };
        }
    }
}
