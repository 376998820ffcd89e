/// Pick-ups whose effect lasts for a while.
public class Bonuses : BodyTest
{
    [Fact]
    public void TheLastBonusOfAKindCountsForItsWholeTime()
    {
        hero.ReceiveBonus(BonusType.Speed, 1.5f, 5, null, false);
        Wait(3);
        Assert.Equal(1.5f * hero.runSpeed, hero.RunSpeed, 0.01f);
        // Comes when the first bonus still has 2 of its 5 seconds. It replaces both factor and
        // time: after 0.9 s the factor is 2, and after 1.1 s the speed is normal, although the
        // first bonus would have lasted 0.9 s longer.
        hero.ReceiveBonus(BonusType.Speed, 2, 1, null, false);
        Wait(0.9f);
        Assert.Equal(2 * hero.maxRunSpeedX, hero.MaxRunSpeedX, 0.01f);
        Wait(0.2f);
        // Max lets a remaining time below zero count as run out.
        Assert.Equal((hero.runSpeed, 0), (hero.RunSpeed, float.Max(hero.GetRemainingTime(BonusType.Speed), 0)));
    }

    [Fact]
    public void EnemiesGetNoBonuses()
    {
        hero.isPlayer = false;
        hero.ReceiveBonus(BonusType.Damage, 3, 5, null, false);
        Assert.Equal(1, hero.ApplyDamageBonus(1));
    }

    [Fact]
    public void AnInvincibleHeroCantBeMadeVulnerable()
    {
        var fight = hero.Object.Add<Controller2DFightComponent>();
        hero.Fight = fight;
        hero.ReceiveBonus(BonusType.Invincibility, 0, 1, null, false);
        // Asks for damage while the invincibility of 1 s runs. The request must not cut it short:
        // damage is refused at 0.9 s and accepted at 1.1 s.
        hero.ActivateDamageReceiver();
        Wait(0.9f);
        Assert.False(fight.CanReceiveDamages);
        Wait(0.2f);
        Assert.True(fight.CanReceiveDamages);
    }

    [Fact]
    public void TwoHeroesSwapPlacesEvenWithoutAWayBetweenThem()
    {
        var other = Make(new(20, 0, 0));
        Frame();
        foreach (var each in new[] { hero, other }) PlayerNetSpawner.PutInPlay(each);
        // Both places are read before the swap, as either hero's position changes with it.
        float here = At.X, there = other.GetRigidPosition().X;
        hero.ReceiveBonus(BonusType.SwapPlayers, 0, 0, null, false);
        Assert.Equal((there, here), (At.X, other.GetRigidPosition().X));
    }

    [Fact]
    public void BonusesPassToThePlayersNextCharacter()
    {
        var picture = SceneObject.Template("Glow");
        var script = picture.Add<ScriptMachine>();
        script.Set("Time", 0f);
        script.Set("Player", null);
        var shown = EngineObject.Copy(picture).Get<ScriptMachine>();
        var other = Make(new(20, 0, 0));
        Frame();
        hero.ReceiveBonus(BonusType.Damage, 3, 4, new(BonusType.Damage, shown, picture), false);
        Wait(1.5f);
        hero.TransferBonusToOtherController(other, true);
        Frame();
        // The old character is back to factor 1, so the bonus has moved and not doubled. Its time
        // goes on instead of starting again: 4 - 1.5 = 2.5 s.
        Assert.Equal((1, 3), (hero.ApplyDamageBonus(1), other.ApplyDamageBonus(1)));
        Assert.Equal(2.5f, other.GetRemainingTime(BonusType.Damage), 0.05f);
        // Single fails if the transfer made no new picture or more than one.
        var copy = Scenes.FindAll<ScriptMachine>().Single(each => each != shown);
        Assert.Equal((2.5f, other.Object), ((float)copy.Get("Time"), (SceneObject)copy.Get("Player")), Near);
        Wait(2.6f);
        Assert.Equal(1, other.ApplyDamageBonus(1));
    }

    /// <summary>
    /// Time runs on with the frames, so it is compared with a tolerance, but the wearer must be the
    /// very same object.
    /// </summary>
    static bool Near((float time, SceneObject who) a, (float time, SceneObject who) b) => MathF.Abs(a.time - b.time) < 0.05f && a.who == b.who;
}
