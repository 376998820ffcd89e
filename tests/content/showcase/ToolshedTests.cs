/// Things that heroes can call for in the toolshed.
public class ToolshedTests() : YardWalk("Toolshed")
{
    /// <summary>
    /// Finds things by the beginning of their names, so whatever is added to the end of a name
    /// doesn't matter.
    /// </summary>
    static SceneObject[] Called(string name) => [.. Scenes.FindAll<ScriptMachine>().Where(each => each.Name.StartsWith(name)).Select(each => each.Object)];

    void Ring(float x)
    {
        Put(x);
        GameLoop.RunFor(0.4);
        Tap(KeyCode.L);
    }

    [Fact]
    public void ATreatHangsOverItsHeroAsLongAsItHelps()
    {
        GoTo("Off the pegs");
        Put(8, 2);
        AssertSoon(() => Hero.GetRemainingTime(BonusType.Speed) > 0);
        GameLoop.RunFor(0.3);
        var sign = Called("Signchilli").Single();
        // The hero jumps 28 units to the left, so a sign that stayed where it was would be far
        // outside the 6 units allowed below.
        Put(-20);
        GameLoop.RunFor(0.5);
        Assert.InRange(sign.Transform.Position.X - Hero.GetPosition().X, -6, 6);
        AssertSoon(() => Hero.GetRemainingTime(BonusType.Speed) <= 0, 5);
        // The sign may outlast the bonus by 0.3 s at most.
        AssertSoon(() => Called("Signchilli").Length == 0, 0.3f);

        Put(18, 2);
        AssertSoon(() => Called("Signchestnut").Length == 1);
        // The second treat is cut short by death, which must take the sign away within 0.1 s,
        // without waiting for the bonus to run out.
        Hero.Death(null);
        GameLoop.RunFor(0.1);
        Assert.Empty(Called("Signchestnut"));
    }

    [Fact]
    public void CardsComeAndGo()
    {
        GoTo("Parcels");
        Assert.True(Next<SpriteRenderer>("Ready").Object.ActiveInHierarchy);
        Ring(14);
        AssertSoon(() => Called("ParcelCard").Length == 1);
        Ring(28);
        AssertSoon(() => Called("Toolshed/Card").Length == 1);
        // Adding both counts demands a moment at which neither card is there.
        AssertSoon(() => Called("ParcelCard").Length + Called("Toolshed/Card").Length == 0, 5);
    }

    [Fact]
    public void AMachineOfThreeStatesCountsItsRounds()
    {
        GoTo("By turns");
        AssertSoon(() => Next<Text>("Count").text == "3", 12);
        // Exactly one after several rounds, so the rounds don't pile up copies.
        Assert.Equal(1, Scenes.FindAll<SpriteRenderer>().Count(each => each.Name == "Turn"));
    }

    [Fact]
    public void AHeroWhoIsThrownUpDiesOfTheLandingEachTime()
    {
        GoTo("Thrown up");
        var victim = Next<DummyMachine>().Get<AI2DController>();
        for (int i = 0; i < 2; i++)
        {
            Ring(14);
            AssertSoon(() => HeightOf(victim) > 5);
            // Still alive above 5 units, so it's not the throw that kills. The second round shows
            // that a victim who has come back can be thrown again.
            Assert.False(victim.IsDead);
            AssertSoon(() => victim.IsDead);
            AssertSoon(() => !victim.IsDead, 5);
            // A further second alive shows that the old fall doesn't kill him again after his
            // return.
            GameLoop.RunFor(1);
            Assert.False(victim.IsDead);
        }
    }

    [Fact]
    public void ABeastIsLentForAWhile()
    {
        GoTo("Lent");
        // Kept because the beast takes his place as spawnedPlayer; the last check needs this very
        // hero back, visible and obeying keys.
        var hero = Hero;
        Put(20);
        AssertSoon(() => PlayerNetSpawner.hardwareController[0].spawnedPlayer is AI2DController beast && beast.IsIn(StateNames.NormalMovement));
        AssertSoon(() => PlayerNetSpawner.hardwareController[0].spawnedPlayer == hero && hero.EnableInputs && !hero.Hidden, 12);
    }

    [Fact]
    public void PlatesMakeHeroesBigOrSmall()
    {
        GoTo("Out of size");
        Put(16);
        AssertSoon(() => Hero.GetScale().Y > 1.4f);
        Put(34);
        AssertSoon(() => Hero.GetScale().Y < 0.7f);
        // Away from both plates the size has to return to 1 by itself within 8 s.
        Put(0);
        AssertSoon(() => MathF.Abs(Hero.GetScale().Y - 1) < 0.01f, 8);
    }

    [Fact]
    public void ABellLeadsNextDoor()
    {
        GoTo("Next door");
        Ring(16);
        AssertSoon(() => Scenes.Active.Name == "ArtWalk", 10);
        // The count is checked first, since Hero can't be read until the new scene has spawned a
        // player.
        AssertSoon(() => PlayerNetSpawner.SpawnedPlayers.Count > 0 && Hero.EnableInputs, 5);
    }
}
