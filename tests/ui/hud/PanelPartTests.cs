using Tavik.Helpers;

/// Features that HUD panels support, though the game's own HUD doesn't use them.
public class PanelPartTests : RosterTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static PlayerUIData Panel(int hero) => Hud.playerUIData[hero];

    static T Loose<T>(Transform parent = null) where T : Component, new() => new SceneObject("Part", parent).Add<T>();

    [Fact]
    public void TheDamageFlashBlinksFiveTimesAndIsGone()
    {
        var flash = Panel(Rasko).lifeBarDamageObject.Get<Image>();
        Panel(Rasko).SetActiveThenInativeLifeBarDamage(2);
        for (int blink = 0; blink < 5; blink++)
        {
            Until(() => flash.color.A == 1, 0.25f);
            Wait(0.15f);
            Assert.Equal(1, flash.color.A);
            Until(() => flash.color.A == 0, 0.1f);
        }
        Wait(0.3f);
        Assert.Equal(0, flash.color.A);
    }

    [Fact]
    public void ThePortraitBlinksOnlyUntilTheChoiceIsMade()
    {
        var panel = Panel(Borrak);
        panel.preChoosedCoroutineBis = Hud.Run(TavikAnimation.SwitchBetweenColors(panel.portrait, Color.Black, Color.Black, 0.1f, 0.1f, 99));
        panel.DoAction(PlayerUIData.PlayerUIData_Acion.NotChoosed);
        Wait(0.3f);
        Assert.Equal(Color.White.WithAlpha(0.5f), panel.portrait.color);
    }

    [Fact]
    public void APanelReturnsToItsPlaceEvenIfChosenWhileFalling()
    {
        var root = Panel(Rasko).gameObjectHandler.Transform;
        var home = root.Position;
        PlayerUI.SetPlayerInfoVisibility(false, true);
        PlayerUI.SetPlayerInfoVisibility(true, false);
        Wait(0.05f);
        Hud.UpdatePlayerUIPositions(PlayerType.Rasko);
        Wait(1);
        root.Position += new Vector3(50, 50, 0);
        Panel(Rasko).ReinitPosition();
        Assert.True(Vector3.Distance(home, root.Position) < 0.01f);
    }

    [Fact]
    public void AHiddenPortraitAppearsWhenItIsEnabled()
    {
        Hud.AddHiddenPortrait(Borrak);
        PlayerUI.ActivatePlayer(Borrak, false);
        Wait(1.2f);
        Assert.False(Panel(Borrak).portrait.Object.ActiveInHierarchy);
        Hud.EnablePlayerPortrait(Borrak, true, true);
        Assert.True(Panel(Borrak).portrait.Object.ActiveInHierarchy && Hud.CanActivePlayerPortrait(Borrak));
        Assert.Equal([true, false, false, false], Hud.choosed);
    }

    [Fact]
    public void TheBarOverAHeroShowsHisLifeAndWhatHeLostCanFollow()
    {
        var bar = (HeroOf(0).LifeBar = new SceneObject("Bar", HeroOf(0).Transform)).Transform;
        for (int part = 0; part < 4; part++) Loose<CanvasRect>(bar);
        HeroOf(0).HealthManager.SetLifeRatioTo(0.5f);
        Hud.Run(PlayerUI.UpdateHitLifeBarScale(0.5f, 0.5f, 0.25f, bar.Child(2)));
        Wait(0.4f);
        Assert.Equal((1, 0.5f), Lengths());
        Wait(0.4f);
        Assert.Equal((0.5f, 0.5f), Lengths());
        PlayerUI.UpdateLifeBarInstant(2, Rasko, HeroOf(0));
        Assert.Equal((1, 1), Lengths());

        (float lost, float life) Lengths() => (bar.Child(2).LocalScale.X, bar.Child(3).LocalScale.X);
    }

    [Fact]
    public void LivesAreCountedUntilThePanelsFindTheHeroAlive()
    {
        var (signs, template) = (Hud.controllerUIData[0], Loose<Text>().Object);
        signs.livesPrefab = template;
        signs.Init(0, template, Hud.Transform);
        Hud.UpdateLifeCount(0, 12);
        Assert.Equal((true, "12", "P1"), (signs.livesInstance.Active, signs.livesText.text, signs.playerIconInstance.Get<Text>().text));
        Wait(1.2f);
        Assert.False(signs.livesInstance.Active);
    }

    [Theory]
    [InlineData(0.25f, 50)]
    [InlineData(3, 200)]
    public void TheTeamsGaugeIsAsWideAsItIsFull(float ratio, float width)
    {
        var bar = Hud.teamAttackData.resourceBar = Loose<CanvasRect>();
        bar.Size = new(200, 10);
        Hud.teamAttackData.Init();
        Hud.UpdateTeamAttackRessourceBar(ratio);
        Assert.Equal(new(width, 10), bar.Size);
    }

    [Fact]
    public void SparksFlyWhileThePowerIsFull()
    {
        var sparks = Loose<ParticleSystem>();
        Panel(Rasko).particlesToEnableOnFullMana = Panel(Rasko).particlesToDisableOnNotFullMana = [null, sparks];
        PlayerUI.DisableAllFullManaUI();
        Assert.False(sparks.emits);
        PlayerUI.FullManaFx(Rasko, HeroOf(0));
        Assert.True(sparks.emits);
    }
}
