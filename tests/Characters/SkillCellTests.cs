/*
 * Opens the character screen and the board screen in one language after another and collects the
 * skill cards whose text does not fit. Look reads the cards of the screen that is open, so it must
 * follow the switch and the Settle.
 */
namespace Tests;

public sealed class SkillCellTests
{
    [Fact]
    public void WhatRunnersAndBoardsCanDoStandsOnItsCardInEveryLanguage()
    {
        using var game = new Interface();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        // Faults are gathered and compared once at the end, so a failure lists them all.
        List<string> wrong = [];
        foreach (var language in Enum.GetValues<languageInit>())
        {
            Strings.Language = language.Name;
            // Set again before each switch, to make the screen open at this character.
            CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
            CharacterScreen.bondtype = Characters.CharacterType.Swaraj;
            game.Screens.SwitchScreen("CharacterScreen");
            game.Settle();
            Look("CharacterScreen");
            game.Screens.SwitchScreen("HelmScreen");
            game.Settle();
            // One board for each skill is enough, as boards with the same skill would repeat the
            // check.
            foreach (var board in Helmets.helmData.DistinctBy(static board => board.Value.Skill))
            {
                ((HelmScreen)game.Of("HelmScreen")).CenterScrollOnCharacterType(board.Key);
                Look("HelmScreen");
            }

            void Look(string screen)
            {
                foreach (var cell in game.Of(screen).Node.AllBelow<SkillCell>())
                    // below a title there is room for one line
                    if (!cell.text.Layout.Fits || !cell.title.Layout.Fits || (cell.title.Text != "" && cell.text.Layout.Lines.Count > 1))
                        wrong.Add($"{language}: {cell.title.Text}: {cell.text.Text}");
            }
        }
        Assert.Empty(wrong);
    }
}
