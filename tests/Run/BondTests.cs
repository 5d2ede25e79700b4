using static Laneway.Characters;

namespace Tests;

public sealed class BondTests
{
    [Fact]
    public void TheLastCharacterCompletesHisBondOnceAndItsBonusStays()
    {
        using var run = new TestRun();
        var board = PlayerInfo.Instance.GetPowerupDuration(PropType.helmet);
        Own(CharacterType.venice, CharacterType.explorer);
        Assert.False(CharactersEntanglementController.SetEntanglement());

        Own(CharacterType.princess, CharacterType.frank, CharacterType.mexico, CharacterType.vampire);
        Assert.True(CharactersEntanglementController.SetEntanglement());
        Assert.Equal(board * 1.2f, PlayerInfo.Instance.GetPowerupDuration(PropType.helmet), .001f);
        Assert.False(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));

        Assert.True(CharactersEntanglementController.SetEntanglement());
        Assert.True(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
        Assert.False(CharactersEntanglementController.SetEntanglement());
        Assert.Empty(run.World.Log.Errors);
    }

    static void Own(params CharacterType[] characters)
    {
        foreach (var character in characters)
            PlayerInfo.Instance.CollectSymbol(character, characterData[character].Price);
    }
}
