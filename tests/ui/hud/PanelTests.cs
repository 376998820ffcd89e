using static Brondelix.Engine.PadElement;

/// What the heroes' panels show during play.
public class PanelTests : RosterTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static PlayerUIData Panel(int hero) => Hud.playerUIData[hero];
    static HeroLabel Label(int hero) => Panel(hero).gameObjectHandler.GetBelow<HeroLabel>();
    static HeroLantern Lantern(int hero) => Panel(hero).gameObjectHandler.GetBelow<HeroLantern>();
    static float Shown(Image juice) => juice.Object.ActiveInHierarchy ? MathF.Round(juice.Get<GaugeFill>().Fullness, 2) : -1;
    static (float, float) LifeAndLost(int hero) => (Shown(Panel(hero).lifeBarImg), Shown(Panel(hero).hitBarImg));

    static void SetLife(int player, float ratio) => HeroOf(player).HealthManager.SetLifeTo(ratio * HeroOf(player).HealthManager.maxLife);

    [Fact]
    public void LostLifeStaysASecondAfterTheLastBlowAndThenSlidesAway()
    {
        SetLife(0, 0.8f);
        Wait(0.1f);
        Assert.Equal((0.8f, 1), LifeAndLost(Rasko));
        Assert.True(Lantern(Rasko).moodFace.Enabled && Lantern(Rasko).moodFace.sprite == Lantern(Rasko).hurt.imageList[0]);
        Wait(0.4f);
        Assert.True(Panel(Rasko).portrait.Enabled);
        SetLife(0, 0.6f);
        Wait(0.95f);
        Assert.Equal((0.6f, 1), LifeAndLost(Rasko));
        Wait(0.2f);
        Assert.InRange(Shown(Panel(Rasko).hitBarImg), 0.65f, 0.95f);
        Assert.InRange(CanvasGroup.AlphaOf(Panel(Rasko).hitBarImg.Object), 0.1f, 0.95f);
        Wait(0.2f);
        Assert.Equal((0.6f, 0.6f), LifeAndLost(Rasko));
        Assert.Equal(0.8f, Panel(Rasko).lifeBarImg.fillAmount, 3);
        SetLife(0, 0.5f);
        Wait(0.1f);
        Assert.Equal(1, CanvasGroup.AlphaOf(Panel(Rasko).hitBarImg.Object));
    }

    /// A cutscene that ends in the dark shows the HUD when this frame's animation is already over.
    [Fact]
    public void TheHudDropsInFromAboveFromItsFirstFrameOn()
    {
        float rests = Hud.playerInfo.Transform.LocalPosition.Y;
        Hud.HideUI(null);
        Wait(0.1f);
        Hud.ShowUI(null);
        Assert.InRange(Hud.playerInfo.Transform.LocalPosition.Y - rests, 100, 300);
        Wait(1);
        Assert.Equal(rests, Hud.playerInfo.Transform.LocalPosition.Y);
    }

    [Fact]
    public void AWaitingHerosLifeIsShownOnASmallerPanel()
    {
        Join(1);
        SetLife(0, 0.6f);
        Tap(0, LeftShoulder);
        Wait(1.5f);
        Assert.Equal((-1, 0.6f, 1), (Shown(Panel(Rasko).lifeBarImg), Panel(Rasko).alternativeLifeBar.fillAmount, Shown(Panel(Pellwin).lifeBarImg)));
        Assert.True(Lantern(Borrak).lanternAndLabel.LocalScale.X < Lantern(Pellwin).lanternAndLabel.LocalScale.X);
    }

    [Fact]
    public void ANewPlayersPanelLightsUpWithinAMoment()
    {
        Join(1);
        Until(() =>
        {
            PlayerUI.PlayerUIUpdate(false, true);
            return Panel(Yestin).choosed;
        }, 0.3f);
    }

    [Theory]
    [InlineData("+", true)]
    [InlineData("++", true)]
    [InlineData("+-", false)]
    [InlineData("+-+-", false)]
    [InlineData("+..-", false)]
    [InlineData("+..-+", true)]
    public void TheLastRequestDecidesWhetherAHeroIsShownAsDead(string requests, bool dead)
    {
        foreach (char request in requests)
        {
            if (request != '.') PlayerNetSpawner.availablePlayers[Borrak].spawningInfo.lastLifeRatio = request == '+' ? 0 : 1;
            PlayerUI.SetPlayerDead(Borrak, LifeOf(Borrak) == 0);
            Wait(0.7f);
        }
        Wait(0.9f);
        Assert.Equal((dead, dead), (Panel(Borrak).dead, Panel(Borrak).deadObject.Active));
    }

    [Fact]
    public void ABeatenHeroAsksForAFriendAndCountsTheSecondsWhileOneStays()
    {
        Join(1, 2, 3);
        Put(3, -60);
        Beat(3);
        Wait(1.4f);
        Assert.False(Panel(Pellwin).dead);
        var soul = PlayerNetSpawner.SoulOf(Pellwin);
        soul.rigid.Position = HeroOf(0).GetRigidPosition() + new Vector2(0, 25);
        Wait(0.5f);
        Assert.Equal((true, "Heroes/Revive", "4"), (Panel(Pellwin).dead, Label(Pellwin).words.Term, Lantern(Pellwin).number.text));

        var counted = new List<string>();
        Until(() =>
        {
            soul.rigid.Position = HeroOf(0).GetRigidPosition();
            if (Label(Pellwin).countdown.Active) counted.AddUniqueList(Label(Pellwin).seconds.text);
            return Lives(3);
        });
        Assert.Equal(["3", "2", "1"], counted);
        Wait(0.3f);
        Assert.Equal(0.25f, Shown(Panel(Pellwin).lifeBarImg));
        Wait(1.3f);
        Assert.False(Panel(Pellwin).dead);
    }

    [Fact]
    public void WhereNoLightIsLeftABeatenHeroAsksForALantern()
    {
        DifficultyMode.ChangeDifficulty(DifficultyMode.Difficulty.Hard);
        Join(1, 2, 3);
        Beat(3);
        Until(() => Label(Pellwin).words is { Term: "Heroes/FindLantern", Object.Active: true }, 6);
    }

    [Fact]
    public void AHeroLeftBehindAsksForHelpOnlyForAWhile()
    {
        Beat(0);
        Wait(3);
        Tap(0, South);
        Until(() => Lives(0));
        Until(() => Label(Rasko).words is { Term: "Heroes/Revive", Object.Active: true });
        HeroOf(0).SetPosition(HeroOf(0).GetRigidPosition().WithZ(0) + new Vector3(60, 0, 0));
        Until(() => !Label(Rasko).words.Object.Active, 10);
        Assert.True(Panel(Rasko).dead);
    }

    [Fact]
    public void NobodyIsAskedToReviveAHeroWhereAllMustHurry()
    {
        Beat(0);
        Wait(3);
        Tap(0, South);
        Until(() => Label(Rasko).words is { Term: "Heroes/Revive", Object.Active: true });
        PlayerCamera.singleton.PlayerOffCamAreKilled = true;
        Wait(0.2f);
        Assert.False(Label(Rasko).words.Object.Active);
    }

    [Theory]
    [InlineData(0, 1), InlineData(1, 2), InlineData(3, 1)]
    public void OnlyTheHeroWhomAPressWouldTakeSpeaks(int browses, int taken)
    {
        Beat(0);
        Wait(3);
        for (int i = 0; i < browses; i++)
        {
            Tap(0, RightShoulder);
            Wait(0.5f);
        }
        int speaker = Assert.Single(Enumerable.Range(0, 4), hero => Label(hero).words is { Term: "Heroes/Take", Object.Active: true });
        Assert.Equal(taken, speaker);
        Assert.All(Enumerable.Range(0, 4), hero => Assert.Equal(Label(hero).button.Object.Active, Panel(hero).calltoActionPortrait.Active));
        Tap(0, South);
        Until(() => Lives(0));
        Wait(0.3f);
        Assert.False(Panel(speaker).calltoActionPortrait.Active || Panel(speaker).callToActionFirstTimeAnim.Active);
        Assert.Equal(speaker, HeroOf(0).UniquePlayerPrefabID);
    }

    [Fact]
    public void TwoBeatenPlayersAreOfferedOneHeroEach()
    {
        Join(1);
        Beat(0);
        Beat(1);
        Wait(3);
        Assert.Equal((0, 1), (Label(2).button.player.Id, Label(3).button.player.Id));
        Tap(1, South);
        Until(() => Lives(1));
        Tap(0, South);
        Until(() => Lives(0));
        Assert.Equal((2, 3), (HeroOf(0).UniquePlayerPrefabID, HeroOf(1).UniquePlayerPrefabID));
    }

    [Fact]
    public void TheScreenDarkensOnlyWhileAllPlayersAreBeaten()
    {
        Join(1);
        Beat(1);
        Wait(1);
        Assert.False(Hud.mobileDeathArtSetting.Active);
        Beat(0);
        Wait(2.1f);
        Assert.True(Hud.mobileDeathArtSetting.Active);
        Tap(0, South);
        Until(() => !Hud.mobileDeathArtSetting.Active);
    }

    [Fact]
    public void FullPowerShinesAlsoAfterAPauseAndAnEmptyGaugeShakes()
    {
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpRasko, 0);
        var (panel, tube) = (Panel(Rasko), Panel(Rasko).powerUpBar.Transform);
        float home = tube.LocalPosition.X, farthest = 0;
        Tap(0, RightTrigger);
        GameLoop.RunUntil(() => (farthest = float.Max(farthest, MathF.Abs(tube.LocalPosition.X - home))) < 0, 0.5f);
        Hud.PlayNoMana(Rasko);
        Wait(0.6f);
        Assert.Equal((true, home), (farthest > 3, tube.LocalPosition.X));

        HeroOf(0).FightP.CurrentPowerUpRessource = 100;
        Wait(0.1f);
        Assert.Equal((1, true), (Shown(panel.powerBarImg), Shines()));
        Hud.PauseUnPause();
        Wait(0.1f);
        Hud.PauseUnPause();
        Wait(0.3f);
        Assert.True(Shines());
        Tap(0, RightTrigger);
        Wait(0.5f);
        Assert.Equal((0.5f, false), (MathF.Round(Shown(panel.powerBarImg), 1), Shines()));

        bool Shines() => panel.fullManaInput.ActiveInHierarchy && panel.toEnableOnFullMana.All(part => part.Object.ActiveInHierarchy);
    }

    [Fact]
    public void TheFirstFullGaugeIsExplainedUntilItIsSpentAndNoLaterOne()
    {
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpRasko, 0);
        HeroOf(0).FightP.CurrentPowerUpRessource = 100;
        Wait(6);
        Assert.True(Hud.HintActive);
        Tap(0, RightTrigger);
        Wait(0.2f);
        Assert.False(Hud.HintActive);
        HeroOf(0).FightP.CurrentPowerUpRessource = 100;
        Wait(0.5f);
        Assert.False(Hud.HintActive);
    }

    /// The explanation comes only once, so it mustn't be used up by a hero whom the computer plays.
    [Fact]
    public void PowerIsExplainedOnlyToPlayers()
    {
        PlayerNetSpawner.BringInHeroFor(1);
        Until(() => Lives(1));
        PlayerUI.ExplainPower(HeroOf(1));
        Assert.False(Hud.HintActive);
        PlayerUI.ExplainPower(HeroOf(0));
        Assert.True(Hud.HintActive);
    }

    [Theory]
    [InlineData(true, "ComboMeterFadeOut")]
    [InlineData(false, "ComboMeterInterupt")]
    public void AComboIsCountedUntilItIsPaidOrBroken(bool paid, string clip)
    {
        var (number, motion) = (Panel(Rasko).comboMeter, Panel(Rasko).comboMeterAnimation);
        for (int blows = 1; blows <= 2; blows++)
        {
            Hud.UpdateComboMeterValue(Rasko, blows, false, true);
            Assert.True(motion.IsPlayingClip("ComboMeterHit"));
            Wait(0.3f);
            Assert.True(motion.IsPlayingClip("ComboMeterIdle"));
        }
        Assert.Equal(("X2", 1), (number.text, number.color.A));
        Hud.UpdateComboMeterValue(Rasko, 0, paid, false);
        Assert.True(motion.IsPlayingClip(clip));
        Wait(0.8f);
        Assert.Equal(("X2", 0), (number.text, number.color.A));
    }

    [Fact]
    public void APanelFadesWhileAHeroIsBehindIt()
    {
        Until(() =>
        {
            HeroOf(0).SetPosition(Panel(Yestin).portraitWorldPos.Position - new Vector3(0, 3, 0));
            return CanvasGroup.AlphaOf(Panel(Yestin).portrait.Object) < 0.5f;
        }, 0.5f);
        Assert.Equal(1, CanvasGroup.AlphaOf(Panel(Pellwin).portrait.Object));
        Wait(3);
        Assert.Equal(1, CanvasGroup.AlphaOf(Panel(Yestin).portrait.Object));
    }

    [Fact]
    public void ACombosNumberFadesOverAFoe()
    {
        var foe = Scenes.FindAll<AI2DController>().First();
        var number = Panel(Borrak).comboMeter.Object;
        Assert.Equal(1, CanvasGroup.AlphaOf(number));
        Until(() =>
        {
            foe.SetPosition(Panel(Borrak).portraitWorldPos.Position + new Vector3(7.5f, -7, 0));
            return CanvasGroup.AlphaOf(number) < 0.5f;
        }, 0.5f);
        Assert.Equal(1, CanvasGroup.AlphaOf(Panel(Borrak).portrait.Object));
    }

    [Fact]
    public void AGainIsShownOnItsGaugeForThreeSeconds()
    {
        var tube = Panel(Rasko).lifeBar.Transform;
        int parts = tube.ChildCount;
        HeroOf(0).ReceiveLifeBonus(1);
        Assert.Equal(parts + 1, tube.ChildCount);
        Wait(3.1f);
        Assert.Equal(parts, tube.ChildCount);
    }

    [Fact]
    public void FadedPanelsComeBackWhenAHeroIsHurt()
    {
        foreach (var enemy in Scenes.FindAll<AI2DController>()) EngineObject.Destroy(enemy.Object);
        Hud.StartFadingInfo();
        Wait(2);
        Assert.Equal(0, Hud.InfoAlpha);
        SetLife(0, 0.5f);
        Wait(0.6f);
        Assert.Equal((1, 0), (Hud.InfoAlpha, Hud.playerInfo.Transform.LocalPosition.Y));
    }

    [Fact]
    public void AFullHudAllocatesNothingWhileNothingChanges()
    {
        Join(1, 2);
        SaveManager.GetSavedData().savedGameValues.alreadyDisplayedPowerUpTutorial = true;
        HeroOf(0).FightP.CurrentPowerUpRessource = 100;
        Hud.UpdateComboMeterValue(Yestin, 17, false, true);
        Hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        Hud.UpdateBossLifeBar(0.5f);
        PlayerUI.ShowOil();
        Wait(10);
        Assert.Equal(0, Enumerable.Range(0, 3).Min(_ => BytesOf(2.5f)));
    }
}
