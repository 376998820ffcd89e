using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The four heroes, ready to play. They run and jump alike enough to cross every level, and each feels like himself.
public class Hero : ContentPart
{
    [KeepOnReset] static readonly Dictionary<string, SceneObject> templates = new();

    public static IEnumerable<SceneObject> All => Cast.Heroes.Select(Of);

    /// The shared template; scenes refer to it.
    public static SceneObject Of(string name)
    {
        if (!templates.TryGetValue(name, out var template)) templates[name] = template = Make(name);
        return template;
    }

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Heroes)
            pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.Player, name), Of(name));
    }

    static SceneObject Make(string name)
    {
        var hero = Body(name);
        var looks = new SceneObject("Graphics", hero.Transform).Shows(name).WithSounds()
            .With<SoundWhileInState>(s => (s.state, s.start, s.stop) = ("Glide", Sounding.Glides.StartOf(name), Sounding.Glides.Stop));
        looks.Tuned<CustomAnimator>(c => c.bonesToSave = [.. c.bonesToSave, "head"]);          // small foes sit there
        looks.AddAfterImages(GameTuning.Game.playersColor[Array.IndexOf(Cast.Heroes, name)]);
        looks.Get<PixelShaderPresets>().overridePresets = [new() { normalPreset = PixelShaderPresets.Hit, overridePreset = CharacterLooks.HeroHit }];
        looks.Get<Animator>().graph = HeroAnimator.For(name);
        hero.Get<PlayerControllerCustom>().graphics = looks;
        hero.Get<PlayerControllerCustom>().allSkinData = Skins.Of(name);
        hero.Get<PlayerControllerCustom>().onlyGraphicPrefab = Figure(name, "Pleased")
            .With<SkinChanger>(s =>
                (s.playerprefabIndex, s.allSkinData, s.autoAssignColorWhenEnable) = (Array.IndexOf(Cast.Heroes, name), Skins.Of(name), true));
        hero.AddAttacks(looks);
        Highlighting.HighlightHero(hero, looks);
        Soul.GiveGhost(hero, name);
        if (name == "Yestin") Soul.GiveMagnet(hero);
        Forms.AddTo(hero);
        return hero;
    }

    /// A hero to look at, for menus, where the game's time stands still.
    public static SceneObject Figure(string name, string motion) => Template(name + " figure").Shows(name, motion).Tuned<Animator>(a => a.unscaled = true)
        .Tuned<CustomAnimator>(c => c.updateInUnscaledTime = c.forceUpdateEvenNotVisible = true);

    /// A hero's body, without anything to see.
    public static SceneObject Body(string name)
    {
        var puppet = (HeroPuppet)Cast.Make(name);
        var hero = PlayableBody(name, name, width: 2.4f, puppet.Movement);
        HeroPowers.SetUpPower(hero, puppet);
        if (name == "Borrak") hero.AttractsPips();
        return hero.WithDashes().WithRiding().WithGrabs(puppet).WithFlyingClock();
    }

    /// The parts of every body that a player can play as a hero, whatever its size.
    public static SceneObject PlayableBody(string template, string hero, float width, MovementValues feel)
    {
        var body = Template(template).Tagged("Player").With<PlayerControllerCustom>().WithBody(width, feel.Height)
            .With<PlayerStateMachine>().With<PlayerFight>().With<PlayerIA>(TuneFriend).With<HealthManager>()
            .With<OnSpawnPlayer>(s => s.controller = s.Get<PlayerControllerCustom>())
            .With<FXEmitter>(e => e.characterType = hero)
            .With<PlayerPushedStateHolder>(h => (h.parentTag, h.myTag) = (StateNames.NormalBehavior, PlayerState_Pushed.Tag));
        body.With<AdditionalStates>(a => a.allNewStates = [body.Get<PlayerPushedStateHolder>()]);
        body.Get<RigidBody>().Drag = feel.Drag;
        var controller = body.Get<PlayerControllerCustom>();
        controller.physicCol.Tag = SpearBush.HeroBodyTag;
        Tune(controller, feel);
        (controller.uniquePlayerPrefabID, controller.UIspritePortrait) = (Array.IndexOf(Cast.Heroes, hero), HeroPanels.Face(template));
        return body.Vulnerable(life: 100, width - 0.4f, feel.Height * 0.92f);       // smaller than he looks, so that a near miss is a miss
    }

    // When the computer plays him, a hero is a help in a fight, but leaves most of it to the players: he beats about one foe in four.
    public static void TuneFriend(PlayerIA friend)
    {
        friend.attackChoices = new() { normalAttack = 0.7f, upAttack = 0.15f, heavyAttack = 0.15f, charged = 0.2f, powerup = 3, grab = 0, controlled = 0 };
        friend.timeBetweenCombos = 3.6f;
    }

    public static void Tune(PlayerControllerCustom c, MovementValues feel)
    {
        c.isPlayer = c.alignToGround = true;
        c.teamIconOffset = new(0, (feel.Height / 2 + 2.4f) / 0.75f, 0);         // a little over his head
        (c.maxRunSpeedX, c.maxWalkSpeedX, c.maxSpeedY) = (feel.Speed, 11, 60);
        (c.runSpeed, c.walkSpeed) = (c.maxRunSpeedX * feel.Drag, c.maxWalkSpeedX * feel.Drag);     // with these forces, his drag keeps him at his top speeds
        c.xDirectionChangeMalusRatioJumps = 0.8f;
        (c.fallingInertiaRatio, c.maxInertiaXRunSpeedRatio) = (0.6f, feel.Drag);                    // in the air he drifts on a little
        (c.compensateSlopeRatio, c.compensateSlopeYRatio) = (1, 1);
        (c.animationForceXValue, c.animationForceYValue) = (1, 1);      // he moves exactly as far as his clips show
        (c.customGravity, c.inversedGravity, c.maxSpeedRatio_GravityInertia) = (feel.Gravity, -feel.Gravity, 0.2f);
        var wall = Jumps.Rising("Wall", feel.Jump, glides: false, feel.Glide);
        (wall.wallJumpXForce, wall.wallJumpForceXDuringTime) = (c.runSpeed * 1.2f, Curve.Line(0, 1, 1, 0.3f));
        c.jumpValues = [Jumps.Rising("Ground", feel.Jump, glides: false, feel.Glide), Jumps.Rising("Double", 0.9f * feel.Jump, glides: true, feel.Glide), wall,
            Jumps.Rising("Handle", 0.8f * feel.Jump, glides: false, feel.Glide), Bounce(BouncingPlatform.PlainJump, 0.7f, feel),
                Bounce(BouncingPlatform.HighJump, 0.95f, feel)];
    }

    /// A bounce is equally high whether the button is held or not.
    static JumpValues Bounce(string name, float seconds, MovementValues feel)
    {
        var bounce = Jumps.Rising(name, feel.Bounce, glides: true, feel.Glide);
        bounce.jumpMinimumDuration = bounce.jumpMaximumDuration = seconds;
        // keeps him just below his top speed. At top speed, the push would stop and start again, and bounces would differ in height
        bounce.jumpForceDuringTime = Curve.Through(new(0, 1.5f), new(0.1f, 1), new(0.7f, 0.85f), new(1, 0.4f));
        return bounce;
    }
}
