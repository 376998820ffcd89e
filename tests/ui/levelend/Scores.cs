/// The score screen, which appears after exits that have `endOfLevelStats` switched on.
public class Scores : GameTest
{
    static EndOfLevelScoreMenu Menu => EndOfLevelStats.singleton.endOfLevelUI;

    public Scores()
    {
        Scenes.Load("ScoreYard");
        GameLoop.RunFor(1);
    }

    static void Finish(params (int slot, float damage, int deaths)[] players)
    {
        Scenes.FindFirst<TransitionPoint>().TransitionPlayer(PlayerNetSpawner.SpawnedPlayers[0], true);
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.SetActive(players.Any(player => player.slot == slot.index));
        foreach (var (slot, damage, deaths) in players) PlayerNetSpawner.hardwareController[slot].perMapStatistics.Reset(true, new() { totalDamageDone = damage, livesLost = (ushort)deaths });
        Assert.True(GameLoop.RunUntil(() => Menu.Object.Active, 3));
    }

    [Fact]
    public void BarsCompareThePlayersAndEmptyPlacesShowNothing()
    {
        Finish((0, 244, 0), (2, 914, 3));
        float full = EndOfLevelStats.singleton.maxGraphicScoreHeight;
        Assert.Equal("42", Menu.totalScore.text);
        Assert.Equal([("12", 40), ("0", 0), ("30", 100), ("0", 0)], Menu.perPlayerData.Select(line => (line.score.text, (int)MathF.Round(100 * line.graphic.Box.Height / full))));
        Assert.Equal(("45", "- 15"), (Menu.perPlayerData[2].damages.text, Menu.perPlayerData[2].deaths.text));
        Assert.False(Menu.soloOnly.Active || Menu.perPlayerData[1].kills.Object.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void ForOnePlayerTheScreenReactsAfterASecond(bool byMouse)
    {
        Finish((1, 100, 0));
        Assert.Equal((true, false, "5"), (Menu.soloOnly.Active, Menu.multiplayerOnly.Active, Menu.onlyOnePlayer.damages.text));
        var shown = Menu;
        Continue();
        GameLoop.RunFor(3);
        Assert.True(shown.Get<CanvasGroup>().alpha == 1 && PlayerNetSpawner.SpawnedPlayers.Count == 0);
        Continue();
        GameLoop.RunFor(2);
        Assert.True(shown == null && PlayerNetSpawner.SpawnedPlayers.Count > 0);

        void Continue()
        {
            if (byMouse) Hands.Stroke(false, Hands.On(shown.GetBelow<Button>()));
            else FlowTest.Press(KeyCode.Enter);
        }
    }
}
