using Brondelix.Content;

/// Things that heroes have picked up in the real levels count as found for good.
public class KeepingFinds : FlowTest
{
    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    static CoinCollectible First(string name) => Scenes.FindAll<CoinCollectible>().First(each => each.Name == name);

    static void Take(string name)
    {
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(First(name).Transform.Position - new Vector3(0, 3, 0));
        GameLoop.RunFor(0.2);
    }

    [Fact]
    public void ASecondVisitShowsFindsPaleAndCountsNothing()
    {
        Boot();
        EnterOrchard();
        GameLoop.RunFor(0.5);
        var fresh = First("LargePip").meshRenderer.SharedMaterial.Name;
        Save.coinsCount = 96;
        Take("LargePip");
        Take("Key");
        Take("Playbill");
        Assert.Equal((101, 1, true), (Save.coinsCount, Save.keyCount, Save.needToDisplaySkinTutorial));
        Assert.Equal(1, SaveManager.GetSavedData().collectibleSaveData.NumberOfscrollCollected());
        Assert.Equal("5/150", PlayerUI.GetCoinCollectibleText(true));

        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        EnterOrchard();
        GameLoop.RunFor(0.5);
        Assert.NotEqual(fresh, First("LargePip").meshRenderer.SharedMaterial.Name);
        Take("LargePip");
        Take("Key");
        Assert.Equal((101, 1), (Save.coinsCount, Save.keyCount));
    }

    [Fact]
    public void TheHintAboutKeysWaitsForOtherHints()
    {
        Boot();
        EnterOrchard();
        GameLoop.RunFor(6);
        var hud = PlayerUI.Current;
        hud.ApplyHint(Hints.Dash, 0);
        GameLoop.RunFor(0.5);
        Take("Key");
        hud.RemoveHint();
        Take("Pip");
        Assert.Equal((1, false), (Save.keyCount, Save.alreadyDisplayedKeyTutorial || Save.alreadyDisplayedCoinTutorial));
        var riddle = Brondelix.Content.Hints.Show(Hints.Knobs).Tuned(h => h.repeatAfter = 60);
        riddle.Activate();
        GameLoop.RunFor(12);
        Take("Pip");
        GameLoop.RunFor(0.3);
        Assert.Equal(Hints.Knobs, hud.hintText.lastHint.Name);
        riddle.Deactivate();
        foreach (string hint in new[] { Hints.Keys, Hints.Coins })
        {
            hud.RemoveHint();
            GameLoop.RunFor(9);
            Take("Pip");
            GameLoop.RunFor(0.3);
            Assert.Equal(hint, hud.hintText.lastHint.Name);
            GameLoop.RunFor(3);
        }
    }
}
