/// One hero goes from station to station with the Page Down key, and works each of them with the keyboard alone.
public class LogicYardTests : GameTest
{
    /// `Presses` are taps and holds, one after the other: "D:0.5" holds D for half a second, ":1" waits for a second.
    /// `Lit` says how often each lamp of the station lit up during that time, from left to right: "+" is once or more.
    record Visit(string Station, string Presses, string Lit, string BurningAfter = null);

    const string ToTheBell = "D:0.5 :0.3";          // runs 12 units to the right

    static readonly Visit[] visits =
    [
        new("Plate", ToTheBell, "1", "1"),
        new("Two plates", "D:0.57 :0.3", "111", "110"),
        new("Not", ToTheBell, "0", "0"),
        new("Toggle", ToTheBell + " Space:0.2 :1.2", "1", "0"),
        new("Delays", ToTheBell + " :0.3", "110"),
        new("Memory", "D:1.2", "1", "1"),
        new("Trip wire", "D:0.8 :0.6 A:0.6", "2"),
        new("Dark lantern", "D:0.42 :0.2 J:0.05 :0.5", "1", "1"),
        new("Team", ToTheBell + " :0.4", "1", "1"),
        new("Prompt", ToTheBell + " L:0.2 :0.1 L:0.05", "2"),
        new("Stick", ToTheBell + " S:0.1 W:1.5", "2"),
        new("Count", "D:0.45 :0.2 J:0.05 :1.5", "1", "1"),
        new("Heroes", ToTheBell, "1000"),
        new("Timer", ":2.1", "2"),
        new("Distance", "D:0.95 :0.2", "1", "0"),
        new("Life", ToTheBell + " J:0.05 :0.4", "1", "1"),
        new("Visible", ToTheBell, "1", "1"),
        new("State", "J:0.05 :1", "1", "0"),
        new("Clip", ToTheBell + " :0.6", "1", "1"),
        new("Parameter", "Space:0.1 :1.2", "1", "0"),
        new("Broken", ToTheBell + " J:0.05 :0.4", "1", "1"),
        new("On and off", "D:0.9 :0.1", "11"),
        new("Message", ToTheBell + " J:0.05 :0.7", "1"),
        new("Clips", ":2.3", "++"),
        new("Chain", ToTheBell + " L:0.05 :0.1 L:0.05 :1", "222"),
        new("Death", ToTheBell + " " + Blows, "1", "0"),
        new("Speed", "D:0.45 :0.2 J:0.05 :0.4", "+"),
        new("Edge", "D:0.45 :0.2 J:0.05 :1.5", "1"),
        new("Once", "D:0.8 :0.6 A:0.6", "1"),
        new("A while", ToTheBell + " :2.5", "6", "0"),
        new("Spawner", ToTheBell + " L:0.05 :2", "3"),
        new("Fight", $"{ToTheBell} L:0.05 :1.5 {Brawl} {Brawl}", "1", "1"),
        new("After a fight", ToTheBell + " :1 " + Brawl, "1", "1"),
        new("Repeat", ToTheBell + " :2", "1"),
        new("Skip", ToTheBell + " L:0.05 :5", "1", "1"),
    ];

    const string Blows = "J:0.05 :0.3 J:0.05 :0.3 J:0.05 :0.3 J:0.05 :0.3";
    const string Brawl = $"{Blows} {Blows} A:0.02 {Blows} D:0.1 {Blows} {Blows} A:0.02 {Blows} D:0.1 {Blows} {Blows}";

    readonly YardGuide guide;

    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    public LogicYardTests()
    {
        GlobalParam.GlobalGameParam = null;         // makes the scene load the game's settings and effects itself
        Scenes.Load("SC1-LogicYard");
        guide = Scenes.FindFirst<YardGuide>();
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
    }

    static void Press(string presses)
    {
        foreach (string[] press in presses.Split(' ').Select(each => each.Split(':')))
        {
            KeyCode? key = press[0] == "" ? null : Enum.Parse<KeyCode>(press[0]);
            if (key is { } down) Input.Keyboard.Press(down);
            GameLoop.RunFor(double.Parse(press[1]));
            if (key is { } up) Input.Keyboard.Release(up);
        }
    }

    /// Takes the hero to a station with Page Down or Page Up, and returns its lamps.
    SignalLamp[] GoTo(string name)
    {
        int station = Array.IndexOf(guide.names, name);
        float from = guide.stations[station].X, to = station + 1 < guide.stations.Length ? guide.stations[station + 1].X : float.MaxValue;
        for (int i = 0; i < guide.names.Length && float.Abs(Hero.GetPosition().X - from) > 1; i++) Press(Hero.GetPosition().X < from ? "PageDown:0.02 :0.02" : "PageUp:0.02 :0.02");
        Press(":0.3");
        return [.. Scenes.FindAll<SignalLamp>().Where(lamp => lamp.Transform.Position.X > from && lamp.Transform.Position.X < to).OrderBy(lamp => lamp.Transform.Position.X)];
    }

    [Fact]
    public void EveryStationAnswersToItsKeys()
    {
        var wrong = new List<string>();
        foreach (var visit in visits)
        {
            var lamps = GoTo(visit.Station);
            int[] before = [.. lamps.Select(lamp => lamp.TimesLit)];
            Press(visit.Presses);
            string lit = string.Concat(lamps.Select((lamp, i) => lamp.TimesLit - before[i] is var times && times > 0 && visit.Lit[i] == '+' ? "+" : $"{times}"));
            string burning = string.Concat(lamps.Select(lamp => lamp.IsLit ? 1 : 0));
            if (lit != visit.Lit || burning != (visit.BurningAfter ?? burning)) wrong.Add($"{visit.Station}: lit {lit}, burning {burning}, the hero at {Hero.GetPosition().X - guide.stations[Array.IndexOf(guide.names, visit.Station)].X}");
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    [Fact]
    public void EveryRuleIsOnForAWhileAfterItsBell()
    {
        var holders = Scenes.FindAll<SpecialRuleHolder>().Where(holder => holder.Name == $"Rule {holder.rule}").OrderBy(holder => holder.Transform.Position.X).ToArray();
        Assert.Equal(Enum.GetValues<SpecialRules.RuleType>(), holders.Select(holder => holder.rule));
        foreach (var holder in holders)
        {
            GoTo(guide.names[Array.FindIndex(guide.stations, place => place.X == holder.Transform.Position.X)]);
            Hero.SetPosition(holder.Transform.Position + 10 * Vector3.UnitX);      // moved, not walked: at some stations a foe would get there first
            Press(":0.2 L:0.05 :0.5");
            Assert.Equal(holder.rule, Assert.Single(SpecialRules.singleton.currentRules).type);
            holder.Enabled = false;                 // instead of waiting eight seconds for the rule to end
            Assert.Empty(SpecialRules.singleton.currentRules);
            EnemiesManager.singleton.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);         // so that none of them runs on to the next bell
            Press(":1.5");
        }
    }
}
