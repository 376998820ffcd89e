/// The game is killed while people play, and started again: the first button of the title's menu leads them back to where they were.
public class ContinuingAfterAKill : LevelEndTest
{
    public enum Moment { InTheOpening, AtTheTable, AtTheStart, AfterALantern, InAFight, Beaten, InThePause, BackToTheLantern, InTheResults, OnTheMap, InAShop, AtAnOldLevel }

    static GameSaveValues Purse => Save.savedGameValues;
    static (int pips, int keys, int unspent) Owned => (Purse.coinsCount, Purse.keyCount, Purse.GetAvalaibleKeysCount());

    // Like a power cut: nothing is written after it.
    static void Kill()
    {
        string data = Folders.Data, kept = data + ".kept";
        Copy(data, kept);
        Quit();
        Directory.Delete(data, true);
        Directory.Move(kept, data);
    }

    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string file in Directory.GetFiles(from).Where(static file => !file.EndsWith(".lock"))) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (string folder in Directory.GetDirectories(from)) Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
    }

    static void Light(int id) => GoTo(Scenes.FindAll<CheckPoint>().First(lantern => lantern.id == id).Transform.Position.X);

    static void GoTo(float x)
    {
        float y = Scenes.FindAll<CheckPoint>().MinBy(lantern => MathF.Abs(lantern.Transform.Position.X - x)).Transform.Position.Y;
        Hero.SetPosition(new(x, y + 1, 0));
        GameLoop.RunFor(0.5);
    }

    void Play(Moment until)
    {
        if (until <= Moment.AtTheTable)
        {
            BeginNewGame();
            Arrive(NewGame.OpeningScene);
            GameLoop.RunFor(1);
            if (until == Moment.InTheOpening) return;
            HoldDown(KeyCode.Space, 0.7f);
            Arrive(NewGame.SupperTableScene);
            GameLoop.RunFor(1);
            return;
        }
        Visit("Orchard");
        Hero.SetPosition(Scenes.FindAll<CoinCollectible>().First(static find => find.IsCoin).Transform.Position with { Z = 0 });
        GameLoop.RunFor(4);
        if (until == Moment.AtTheStart) return;
        Light(1);
        switch (until)
        {
            case Moment.InAFight:
                Light(2);
                GoTo(440);
                GameLoop.RunFor(2);
                break;
            case Moment.Beaten:
                Hero.Death(null);
                GameLoop.RunFor(1);
                break;
            case Moment.InThePause:
                Press(KeyCode.Escape);
                GameLoop.RunFor(0.5);
                break;
            case Moment.BackToTheLantern:
                PlayerUI.Current.RestartButtonDown();
                GameLoop.RunFor(1);
                break;
            case Moment.InTheResults:
                End();
                break;
            case Moment.OnTheMap:
                End();
                Press(KeyCode.Enter);
                AwaitMap();
                break;
            case Moment.InAShop:
                Purse.AddCollectedKeys(5);
                PlayerUI.Current.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.SkillTree, true, true, true, static () => { });
                GameLoop.RunFor(2.5);
                Press(KeyCode.Enter);
                GameLoop.RunFor(0.9);
                Press(KeyCode.Enter);
                GameLoop.RunFor(0.5);
                Press(KeyCode.Enter);
                GameLoop.RunFor(1);
                break;
            case Moment.AtAnOldLevel:
                End();
                Visit("Meadow");
                Light(1);
                Visit("Orchard");
                break;
        }
    }

    [Theory]
    [InlineData(Moment.InTheOpening, NewGame.OpeningScene), InlineData(Moment.AtTheTable, NewGame.SupperTableScene), InlineData(Moment.AtTheStart, "Orchard")]
    [InlineData(Moment.AfterALantern, "Orchard", 1), InlineData(Moment.InAFight, "Orchard", 2), InlineData(Moment.Beaten, "Orchard", 1)]
    [InlineData(Moment.InThePause, "Orchard", 1), InlineData(Moment.BackToTheLantern, "Orchard", 1), InlineData(Moment.InAShop, "Orchard", 1)]
    [InlineData(Moment.InTheResults, "Meadow"), InlineData(Moment.OnTheMap, "Meadow"), InlineData(Moment.AtAnOldLevel, "Meadow", 1)]
    public void ContinueLeadsBackToThePlaceWhereTheGameEnded(Moment moment, string scene, int lantern = 0)
    {
        Boot();
        Play(until: moment);
        var owned = Owned;
        Kill();
        Boot();
        BeginNewGame();
        Arrive(scene);
        Assert.Equal((lantern, owned), (Purse.checkPointID, Owned));
    }
}
