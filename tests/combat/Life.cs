using Brondelix.Content;

/// Life, and how it shows.
public class Life : FightTest
{
    [Fact]
    public void ZeroLifeKillsAndNamesTheKiller()
    {
        var foe = Foe(8);
        Strike(new() { damageValue = 100 });
        Assert.Equal((true, hero.Object), (foe.IsDead, foe.LastKiller));
        foe.HealthManager.ApplyHeal(10);
        Assert.Equal((false, 0), (foe.HealthManager.ApplyDamage(1, null), foe.HealthManager.CurrentLife));
    }

    [Fact]
    public void LifeSetToZeroBeforeTheStartStaysZero()
    {
        HealthManager fresh = new SceneObject("Box").Add<HealthManager>(), spent = new SceneObject("Box").Add<HealthManager>();
        spent.SetLifeTo(0);
        Frame();
        Assert.Equal((100, 0), (fresh.CurrentLife, spent.CurrentLife));
    }

    [Fact]
    public void LifeDrainsWithoutACharacterAndNotWhileInvincible()
    {
        var life = SceneBuilding.Place("Candle").With<HealthManager>().With<LooseLifeDuringTime>(d => d.lifePerSecond = 10).Get<HealthManager>();
        Wait(2);
        life.SetInvincible(true);
        Wait(2);
        Assert.Equal(80, life.CurrentLife, 0.4f);
    }

    [Fact]
    public void TheLifeBarShowsTheLossStaysReadableAndFades()
    {
        var foe = Foe(8);
        var bar = foe.GetBelow<CanvasGroup>();
        (float, float, float) Shown() => (bar.alpha, bar.Transform.Child(2).LocalScale.X, bar.Transform.Child(3).LocalScale.X);
        Assert.Equal(0, bar.alpha);
        foe.HealthManager.ApplyDamage(25, null);
        foe.FlipCharacter(true);
        Wait(0.5f);
        Assert.Equal((1, 1, 0.75f), Shown());
        Assert.True(bar.Transform.WorldScale.X > 0);
        Wait(0.6f);
        Assert.Equal((1, 0.75f, 0.75f), Shown());
        Wait(2);
        Assert.Equal(0, bar.alpha);
    }

    [Fact]
    public void TheLifeBarOfTheLivingIsNeverEmpty()
    {
        var foe = Foe(8);
        foe.HealthManager.ApplyDamage(99, null);
        Frame();
        var bar = foe.GetBelow<CanvasGroup>();
        Assert.Equal((false, 1), (foe.IsDead, bar.alpha));
        Assert.InRange(bar.Transform.Child(3).LocalScale.X, 0.1f, 0.2f);
    }

    [Fact]
    public void AHeroBlinksWhileHisLifeIsLow()
    {
        var look = hero.pixelShaderPresetsComponent = hero.graphics.Add<PixelShaderPresets>();
        bool Blinks(float life)
        {
            hero.HealthManager.SetLifeTo(life);
            Frame();
            return GameLoop.RunUntil(() => look.IsApplied(PixelShaderPresets.Hit), 1) && GameLoop.RunUntil(() => !look.IsApplied(PixelShaderPresets.Hit), 1);
        }
        Assert.Equal([false, true, true, false], new float[] { 25, 24, 25, 26 }.Select(Blinks));
        Assert.False(look.IsApplied(PixelShaderPresets.Hit));
    }
}
