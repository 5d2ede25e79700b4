namespace Laneway;

/// <summary>
/// Asks whether the player likes the game. Who does is led to its page in the shop, who does not can say what would be better.
/// </summary>
public sealed partial class RatingPopup : UIBaseScreen
{
    /// <summary>Missing until the first answer; 0 for who likes it, -1 for who does not or has been to the shop.</summary>
    const string Answer = "LIKEOURGAME";

    /// <summary>Has been to the shop: he is not asked again.</summary>
    const string Rated = "5stars";

    public required Node rateGoodorBad;
    public required Node rateLikego;
    public required Node rateSuggestion;
    public required TextField Email_Field;
    public required TextField Suggestion_Field;
    public required Label noticeLbl;

    /// <summary>One letter is on its way.</summary>
    bool isSending;

    /// <summary>
    /// Without a page to rate on there is nothing to ask for. Who does not like the game is asked again only if somebody reads his letter.
    /// </summary>
    public static bool IsPossible =>
        VantuSdk.Instance.GetRemoteConfigString(DesktopPlatform.StorePage) != "" && (VantuApp.ReadsLetters || Prefs.Get(Answer, 0) != -1);

    public override void Show()
    {
        base.Show();
        isSending = false;
        noticeLbl.Text = "";
        Turn(!Prefs.Has(Answer) ? rateGoodorBad : Prefs.Get(Answer, 0) == -1 ? rateSuggestion : rateLikego);
    }

    void Turn(Node page)
    {
        foreach (var one in (Node[])[rateGoodorBad, rateLikego, rateSuggestion])
            one.Active = one == page;
    }

    public void OnClickGOOD()
    {
        Prefs.Set(Answer, 0);
        Turn(rateLikego);
    }

    public void OnClickBAD()
    {
        Prefs.Set(Answer, -1);
        if (VantuApp.ReadsLetters)
            Turn(rateSuggestion);
        else
            Close();
    }

    public void OkClicked()
    {
        VantuSdk.Instance.Rate();
        Prefs.Set(Answer, -1);
        Prefs.Set(Rated, 1);
        Close();
    }

    /// <summary>The letter stays until it has arrived.</summary>
    public void SubmitSuggestion()
    {
        if (isSending || Email_Field.Text.Trim() == "" || Suggestion_Field.Text.Trim() == "")
            return;
        isSending = true;
        VantuApp.Instance.AddResponse(Email_Field.Text, Suggestion_Field.Text, reply =>
        {
            if (!isSending || !isActive)
                return;
            isSending = false;
            if (reply == "")
            {
                noticeLbl.Text = Strings.Get(LanguageKey.SUGGESTION_FAIL);
                return;
            }
            Suggestion_Field.Text = "";
            Close();
        });
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus("RatingPopup");
}
