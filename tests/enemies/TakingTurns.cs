using Brondelix.Content;

/// How a crowd of walking enemies shares the heroes and the ground.
public class TakingTurns : GroundFoeTest
{
    void Crowd(SceneObject kind, params float[] places)
    {
        foreach (float x in places) Spawn(kind, x);
    }

    [Fact]
    public void TwoFoesTakeASideEachAndTheThirdWaits()
    {
        Crowd(Kind(Peaceful), 30, 31, 32);
        Wait(8);
        var (left, right, last) = foes.OrderBy(X).ToArray() is [var a, var b, var c] ? (a, b, c) : default;
        Assert.InRange(X(left), -9.5f, -7);
        Assert.InRange(X(right), 7, 9.5f);
        Assert.InRange(X(last), 13, 30);
        Assert.Equal([1, -1, -1], new[] { left, right, last }.Select(foe => foe.GetSpriteDirection()));

        right.Death();
        Wait(3);
        Assert.InRange(X(last), 7, 9.5f);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(3, 3)]
    [InlineData(4, 4)]
    public void OnlyAFewFoesStrikeAtOnceButEachGetsItsTurn(int heroes, int strikers)
    {
        for (int i = 1; i < heroes; i++) Friend(30 * i);
        var kind = Kind((_, fight, _) => (fight.minAttackCooldown, fight.maxAttackCooldown) = (1, 2));
        for (int i = 0; i < heroes; i++) Crowd(kind, 30 * i - 9, 30 * i + 9);
        var (most, struck) = (0, new HashSet<AI2DController>());
        Watch(20, () =>
        {
            var striking = foes.FindAll(foe => foe.IsIn(StateNames.Attack));
            most = int.Max(most, striking.Count);
            struck.UnionWith(striking);
        });
        Assert.Equal((strikers, foes.Count), (most, struck.Count));
    }

    [Fact]
    public void ChargesCountAsStrikes()
    {
        Crowd(Kind((_, fight, machine) => (fight.chargeAttackChance, machine.charge.maxTimeInCharge) = (1, 0.3f)), -20, 20, 24);
        int most = 0;
        Watch(8, () => most = int.Max(most, foes.Count(foe => foe.IsIn(StateNames.charge) || foe.IsIn(StateNames.Attack))));
        Assert.Equal(1, most);
    }

    [Theory]
    [InlineData("open", 1)]
    [InlineData("open", 2)]
    [InlineData("wall", 3)]
    [InlineData("wall", 4)]
    [InlineData("ledge", 5)]
    [InlineData("two heroes", 6)]
    [InlineData("two heroes", 7)]
    public void ACrowdOfTwoSizesComesToRestWithoutOverlapping(string place, int seed)
    {
        Dice.Shared.Seed(seed);
        if (place == "wall") Floor(30, 34, top: 40, thick: 40);
        if (place == "ledge") Ledges.Mark(new(30, 0), 1);
        if (place == "two heroes") Friend(-36);
        Crowd(Kind(Peaceful), 20, 20, 21, 22, 23);
        Crowd(Kind(Peaceful, EnemySizeType.little), 20, 22, 23);
        Wait(20);
        var before = foes.ConvertAll(X);
        Watch(3, () => Assert.All(foes.Zip(before), each => Assert.Equal(each.Second, X(each.First), 0.1f)));
        var line = before.Order().ToArray();
        Assert.True(line.Zip(line[1..]).All(pair => pair.Second - pair.First > 2.4f), string.Join(' ', line));
    }

    [Theory]
    [InlineData(StateNames.GoToTarget, 34)]
    [InlineData(StateNames.FightGeneral, 16)]
    public void AFoeStopsAtALedgeAndLooksAcross(string state, float gap)
    {
        Floor(150 + gap, 300);
        Ledges.Mark(new(150, 0), 1);
        hero.SetPosition(new(152 + gap, 0, 0));
        var foe = Spawn(Kind(), 147 - (36 - gap) / 2);
        Wait(4);
        float stands = X(foe);
        Watch(5, () => Assert.Equal((true, true, 1), (foe.IsIn(state), MathF.Abs(X(foe) - stands) < 0.01f, foe.GetSpriteDirection())));
        Assert.InRange(stands, 144, 150);
    }

    [Fact]
    public void AFoeComesWhenItSeesAHeroAndGivesUpWhenHeIsGone()
    {
        var foe = Spawn(Kind(Peaceful), 60);
        Wait(3);
        Assert.Equal((StateNames.NormalMovement, 60), (StateOf(foe), MathF.Round(X(foe))));
        hero.SetPosition(new(22, 0, 0));
        Until(() => foe.IsIn(StateNames.FightGoNearPlayer));
        hero.SetPosition(new(-100, 0, 0));
        Until(() => foe.IsIn(StateNames.TargetLost), 0.1f);
        Until(() => foe.IsIn(StateNames.NormalMovement), 2.1f);
        Assert.Null(foe.enemyFight.GetFightZoneTarget());
    }

    [Fact]
    public void PlacesLieBesideHeroesButNotOverHolesOrAgainstWalls()
    {
        Spawn(Kind(Peaceful), -100);
        var friend = Friend(6);
        Assert.Equal([-8.5f, 3, 14.5f], Places());

        Manager.UpdatePlayerListAndFightZones(null);
        Assert.Equal(3, Manager.GetFightZonePerCategory(EnemySizeType.average).Count(zone => zone.enabled));

        friend.SetPosition(new(148, 0, 0));
        Floor(-20, -18, top: 20, thick: 20);
        Assert.Equal([8.5f, 139.5f], Places());

        static float[] Places()
        {
            Wait(2.1f);
            return [.. Manager.GetFightZonePerCategory(EnemySizeType.average).Where(zone => zone.enabled).Select(zone => MathF.Round(zone.position.X, 1)).Order()];
        }
    }

    [Fact]
    public void APassiveEnemyLeavesTheHeroesAloneUntilTheRuleEnds()
    {
        var foe = Spawn(Kind((body, _, _) => body.canBePassive = true), 30);
        Manager.EnableEnemiesPassivity(EnemiesPassivityRule.PasivityCondition.NobodyInControlled);
        Manager.UpdatePlayerListAndFightZones(null);
        Wait(3);
        Assert.Equal(StateNames.NormalMovement, StateOf(foe));
        Manager.DisableEnemiesPassivity();
        Until(() => foe.IsIn(StateNames.Attack));
    }

    [Fact]
    public void AFightWithoutHitsMakesNoGarbage()
    {
        Crowd(Kind(), -12, 12, 20, 26);
        Wait(15);
        Assert.Equal(0, Allocated.By(() => Wait(8)));
    }
}
