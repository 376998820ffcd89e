/*
 * Gathers the effects from their families and hands them to the game in four ways. Add bundles
 * each effect and stores the manager as a resource, Catalogue lists the effects by name, Pools
 * asks for copies in advance, and MakeManager says which effect goes with which action of a
 * character. What holds these together is the effect's name: its lower-case form is the name of
 * its bundle, so the same spelling has to be used throughout.
 */
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The effects that the game knows by name, and which of them go with which actions of a character.
public sealed class CharacterEffects : ContentPart
{
    /// <summary>
    /// These are makers and not finished effects. Catalogue and Pools call them just to read the
    /// name, and Add calls them for the object that it bundles. The two groups are apart because
    /// Add starts the first on the ground.
    /// </summary>
    static readonly Func<SceneObject>[] groundEffects = [Effects.Dust, Effects.StepDust, Effects.JumpDust], bodyEffects = [Effects.AirPuff];

    // Effects, each with the number of copies that are kept ready.
    static IEnumerable<(SceneObject Effect, int Ready)> PooledEffects => FightEffects.All.Concat(PowerEffects.All).Concat(PickupEffects.All)
        .Concat(DandelionClockEffects.All).Concat(Forms.Effects).Concat(TakeOverEffects.All);

    /// <summary>
    /// The tabs cover the same families that Add bundles. A new family needs a place in both, and
    /// one in Pools if copies are to be kept ready.
    /// </summary>
    public static FxList Catalogue => new()
    {
        AllFx =
        [
            new() { Name = "Feet", fxTab = [.. groundEffects.Concat(bodyEffects).Select(make => Entry(make().Name))] },
            new() { Name = "Roster", fxTab = [.. HeroSpawnLights.All.Select(effect => Entry(effect.Name))] },
            new() { Name = "Heroes", fxTab = [.. HeroEffects.All.Select(effect => Entry(effect.Name))] },
            new() { Name = "Powers", fxTab = [.. PowerEffects.All.Select(each => Entry(each.Effect.Name))] },
            new() { Name = "Clocks", fxTab = [.. DandelionClockEffects.All.Select(each => Entry(each.Effect.Name))] },
            new() { Name = "Forms", fxTab = [.. Forms.Effects.Select(each => Entry(each.Effect.Name))] },
            new() { Name = "Finds", fxTab = [.. PickupEffects.All.Select(each => Entry(each.Effect.Name))] },
            new() { Name = "Take-overs", fxTab = [.. TakeOverEffects.All.Select(each => Entry(each.Effect.Name))] },
            new() { Name = "Other worlds", fxTab = [.. ClayEffects.All.Select(effect => Entry(effect.Name))] },
            new() { Name = "Fights", fxTab = [.. FightEffects.All.Select(each => Entry(each.Effect.Name))] },
        ],
        fxReferences = new()
        {
            onLanding = "Land",
            lumeLife = PickupEffects.DroppedHeart,
            lumePowerup = PickupEffects.DroppedPowerLight,
            lumeCheckpoint = PickupEffects.Oil,
            hitGroundFx = "Dust",
            airDashFx = HeroEffects.Trail,
            cutPowerUp = "AirPuff",
            miniAirDash = "AirPuff",
            playerDeathFx = HeroEffects.Beaten,
            armoredBreakFx = FightEffects.ArmourBreak,
            controlNPCSoul1 = TakeOverEffects.Souls[0],
            controlNPCSoul2 = TakeOverEffects.Souls[1],
            controlNPCSoul3 = TakeOverEffects.Souls[2],
            fxControlNpcAdventure = TakeOverEffects.WonOver,
            onTeleportControlled = TakeOverEffects.CalledOver,
            onDestroyCloud = DandelionClockEffects.Vanishing,
        },
    };

    /// <summary>
    /// The entry keeps the name as written while its bundle gets the lower-case form: StepDust is
    /// found in the bundle stepdust.
    /// </summary>
    static FxGameObject Entry(string name) => new() { Name = name, bundle = Reference(name) };

    /// <summary>
    /// Pool and AddEffect lower the name in the same way; if one of the three changed, the others
    /// would point to a bundle that is not there. The invariant form gives the same result whatever
    /// the language of the machine.
    /// </summary>
    public static BundleReference Reference(string effect) => new() { bundleType = AssetBundleType.Fx, bundleName = effect.ToLowerInvariant() };

    /// Effects that are made in advance: enough for four heroes who run and jump at once, so that none has to be made during play.
    public static List<AssetBundleAction> Pools =>
    [
        Pool(Effects.Dust, 8), Pool(Effects.StepDust, 16), Pool(Effects.JumpDust, 8), Pool(Effects.AirPuff, 8),
        .. HeroEffects.All.Concat(HeroSpawnLights.All).Select(effect => Pool(() => effect, 4)),
        .. PooledEffects.Select(each => Pool(() => each.Effect, each.Ready)),
    ];

    /// <summary>
    /// The effect is made here only for its name. The action itself carries just that name in lower
    /// case and the number of copies.
    /// </summary>
    static AssetBundleAction Pool(Func<SceneObject> effect, int number) =>
        new(AssetBundleAction.EAction.PoolPrefab, AssetBundleType.Fx, effect().Name.ToLowerInvariant(), number);

    /// <summary>
    /// Each effect passes through AddEffect, so its components must be complete before that call.
    /// </summary>
    public override void Add(Pack pack)
    {
        // The makers in Effects set no start position, so it is given here, before the effect is
        // bundled.
        foreach (var make in groundEffects) AddEffect(pack, make().With<CharacterFX>(fx => fx.startPosition = CharacterFX.StartPosition.OnGround));
        foreach (var make in bodyEffects) AddEffect(pack, make().With<CharacterFX>());
        foreach (var effect in HeroEffects.All.Concat(HeroSpawnLights.All)) AddEffect(pack, effect);
        // The number of ready copies is dropped here, since Pools is what uses it.
        foreach (var (effect, _) in PooledEffects) AddEffect(pack, effect);
        foreach (var effect in ClayEffects.All) AddEffect(pack, effect);
        pack.AddResource(GlobalParam.FX_MANAGER_NAME, MakeManager());
    }

    static void AddEffect(Pack pack, SceneObject effect)
    {
        // An effect without a CharacterFX skips this step and is bundled as it is.
        if (effect.Get<CharacterFX>().Is(out var shown)) shown.PrepareForBuild();
        pack.Bundle(EnsureBundlePath(AssetBundleType.Fx, effect.Name.ToLowerInvariant()), effect);
    }

    public static CharacterFXManager MakeManager()
    {
        // Holds what counts for the default character type: a double jump whatever the ground, and
        // running, sliding, jumping and landing by type of ground.
        var any = new CharacterFXList();
        any.eventPrefabNames["DoubleJump"] = "AirPuff";
        // The new list is stored and kept in ground at once, so the names set below end up in the
        // manager.
        var ground = any.groundTypes[CharacterFXManager.defaultGroundType] = new();
        ground.eventPrefabNames["Slide"] = "JumpDust";
        (ground.eventPrefabNames["Run"], ground.eventPrefabNames["Jump"], ground.eventPrefabNames["Land"]) = ("StepDust", "JumpDust", "Dust");
        var events = new CharacterFXManager();
        events.characterTypes[CharacterFXManager.defaultCharacterType] = any;
        foreach (string hero in Puppets.Cast.Heroes)
        {
            // A hero's own list gets just the events in HeroEffects.Events. The names for running
            // and landing are written once, under the default character type.
            var own = events.characterTypes[hero] = new();
            // The name is hero and event run together with nothing between, and it has to be the
            // name of an effect that is bundled.
            foreach (string what in HeroEffects.Events) own.eventPrefabNames[what] = hero + what;
        }
        // Comes after the loop, so that the heroes' lists are already in place.
        events.PrepareForBuild();
        return events;
    }
}
