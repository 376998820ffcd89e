/*
 * Calls the animation event methods of a standing hero directly, as a clip would, and checks which
 * requests get through. The constructor lays a floor, lets the hero settle on it and then starts
 * to listen, so every test begins with an empty list of sounds and a camera shaker of its own.
 * Each test sets one condition, such as a hit, a rule of the level or a foe's place, and compares
 * the sounds, the shake, the clock or the after-images.
 */
using Brondelix.Content;

/// Clips ask for sounds, shakes and slow motion. These tests show when the game refuses them.
public class ClipCalls : HeroTest
{
    readonly AnimationEventsHandler events;
    readonly ShakeCam shake;
    readonly List<string> heard = new();

    public ClipCalls()
    {
        Floor(-50, 50);
        Wait(1.5f);
        (events, shake) = (hero.AnimationEventHandler, new SceneObject("Shake").Add<ShakeCam>());
        // Listening starts after the wait, so sounds made while the hero settles are not counted.
        Audio.EventFired += (name, _, _) => heard.Add(name);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void ABlowHitsTheGroundOnlyWhenItHitNobody(bool hit)
    {
        hero.Fight.HitSomethingThisAttack = hit;
        events.Sound("Enemy_Hit_Ground");
        Assert.Equal((!hit, !hit), (heard.Count == 1, shake.IsShaking));
    }

    [Theory]
    [InlineData(4, false), InlineData(-1, false), InlineData(3, true), InlineData("2", true), InlineData("hard", true)]
    public void TheCameraKnowsFourShakes(object index, bool shakes)
    {
        // The index goes in as an object, because a clip may name a shake by number, by digits in
        // text or by word. 3 still shakes, 4 and -1 don't.
        Assert.True(Members.TryCall(events, "ShakeCamera", index));
        Assert.Equal(shakes, shake.IsShaking);
    }

    [Fact]
    public void ALevelMaySilenceHeroesButNotTheirWords()
    {
        NoAnimSoundsSpecialRule.currentSoundNoPlay = NoAnimSoundsSpecialRule.SoundType.Players;
        events.dialogEventSound = events.Transform;
        events.Sound("Grunt");
        events.DialogSound("Hello");
        // DialogSound stops running dialogue before it speaks, hence two entries. The grunt is
        // missing because the rule silences players.
        Assert.Equal(["_Evt_Dialog_StopAll", "Hello"], heard);
    }

    [Theory]
    [InlineData(-1, null), InlineData(0, "PC_PowerUp_L1"), InlineData(2, "PC_PowerUp_L3")]
    public void RaskosPowerHasASoundForEachLevelOfTheSkill(int level, string sound)
    {
        // Level -1 leaves the skill locked. The sound's number is one above the level, so level 2
        // gives L3.
        if (level >= 0) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpRasko, level);
        events.SpawnPowerUpFX("None");
        Assert.Equal(sound, heard.SingleOrDefault());
    }

    [Fact]
    public void TimeSlowsDownOnlyWithAFoeInFrontOfTheHero()
    {
        EngineObject.Copy(Dummy.Body(), new(6, 0, 0), Quaternion.Identity);
        hero.OnStart();
        events.SlowMotion(0.7f);
        // The argument is how much speed is taken away: 1 - 0.7 = 0.3. The foe at X 6 is behind
        // the hero after the flip, so the same call then leaves the scale at 1.
        Assert.Equal(0.3f, Clock.Scale, 0.001f);
        events.SlowMotion(0);
        hero.FlipCharacter(true);
        events.SlowMotion(0.7f);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void AZoneKeepsItsAfterImagesWhateverClipsSay()
    {
        var trail = events.skeletonGhost = hero.graphics.Add<CustomSkeletonGhost>();
        events.skeletonGhostFromAnimPreset = [new() { spawnRate = 2 }];
        hero.SetGhosting(true, new() { spawnRate = 3 });
        events.EnableGhosting(0);
        events.DisableGhosting();
        // The clip's preset would set a rate of 2 and its end would switch the trail off. The
        // zone's 3 must outlast both.
        Assert.Equal((true, 3), (trail.ghostingEnabled, trail.spawnRate));
    }
}
