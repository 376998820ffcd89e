using static SpecialRules;
using static SpecialRules.RuleType;

namespace Brondelix.Content;

// One bell for each rule. The rule is on while the bell's lamp is lit.
public sealed partial class LogicYard
{
    const float RuleTime = 8;                       // seconds
    const string Beast = "Hound";

    Action[] RuleStations =>
    [
        Rule(AlwaysFlyMode, "Fly", "ring and fly"),
        Rule(BlockPlayersRule, "No Yestin", "try Q and E", RuleValues.Blocking(PlayerPrefabType.Yestin)),
        Rule(RuleType.AbilitySet, "No jumping", "ring and try", RuleValues.Without(AbilityType.Jump, AbilityType.DoubleJump)),
        Rule(PlayerSubtype, "Children", "ring and shrink", RuleValues.Of(PlayerSubType.Child)),
        Rule(OverideAbility, "Howl instead", "ride, then K", RuleValues.HowlInsteadOf(AbilityType.HeavyAttack), foe: Beast),
        Rule(EnemiesPasivity, "Peace", "it won't bite", RuleValues.Of(EnemiesPassivityRule.PasivityCondition.Always, true), foe: "Fry"),
        Rule(SoulMode, "Souls", "ring and look up"),
        Rule(CanSpawnInTheAir, "Safe air", "join a jumper"),
        Rule(LavaMonsterNoTouchGround, "Swimming slugs", "ring, and they swim", foe: "EmberSlug"),
        Rule(AlwaysFadeToBlackOnRevive, "Fade back", "into the fire", props: x => Fire(x + 28)),
        Rule(NoControlledOnRespawn, "Back alone", "leave one, join", foe: Beast),
        Rule(RuleType.CameraFocusControlledSpecialRule, "Focus", "on who rides", foe: Beast),
        Rule(RuleType.ReverseGravitySpecialRule, "Upside down", "ring and fall up", props: Roof),
        Rule(RuleType.AspireDeadSoulSpecialRule, "Soul drain", "into the fire", props: x => Fire(x + 28)),
        Rule(RuleType.DeadSoulBreakSpecialRule, "Boss rules", "needs a boss"),
        Rule(RuleType.HowlNoCallAlliesRule, "Lone howl", "nobody comes", foe: Beast),
        Rule(RuleType.AlwaysHideUISpecialRule, "No panels", "ring and look"),
        Rule(RuleType.AutoResetSpecialRule, "Back at once", "into the fire", props: x => Fire(x + 28)),
        Rule(RuleType.AlliesDontCopyShootSpecialRule, "Idle allies", "they stay", foe: Beast),
        Rule(RuleType.NoRespawnSpecialRule, "No change", "try Q and E"),
        Rule(RuleType.HighFightZonesSpecialRule, "High fight", "it follows below", props: Perch, foe: "Fry"),
        Rule(RuleType.UWShootDependOnSpeedSpecialRule, "Swift shots", "only with souls"),
        Rule(RuleType.NoAnimSoundsSpecialRule, "Silent steps", "ring and listen", RuleValues.Of(NoAnimSoundsSpecialRule.SoundType.All)),
        Rule(RuleType.OneShotSpecialRule, "One blow", "hit the beetle", props: x => Put(Dummy.Make(EnemySizeType.little), x + 20)),
        Rule(RuleType.AutoAtkSpecialRule, "Auto attack", "face the foe", foe: "Fry"),
        Rule(RuleType.ChangeControlledActionInputSpecialRule, "Touch action", "for fingers", foe: Beast),
    ];

    Action Rule(RuleType rule, string title, string hint, SpecialRuleParameters values = null, Action<float> props = null, string foe = null) => () =>
    {
        float x = Station(props is null && foe is null ? 30 : 48, title, hint);
        var holder = At("Rule " + rule, x).Add<SpecialRuleHolder>(h => (h.rule, h.parameters, h.Enabled) = (rule, values ?? new(), false));
        var (enabler, lamp) = (Enabler(holder), Lamp(x + 18));
        if (GetParameterEditingPerRuleType(rule) is { target: true }) holder.target = lamp.Object;
        var wired = When(Bell(x + 12)).Then(enabler).Then(lamp);
        if (foe is not null) wired.Then(Burrow(x + 36, x + 24, foe, 1));
        wired.ThenOff(enabler, after: RuleTime).ThenOff(lamp);
        props?.Invoke(x);
    };

    public static void Fire(float x) => Zone("Embers", x, 1.2f, 5, 2.4f).OnLayer(Layers.DamageToPlayer)
        .With<DamageTrigger>(t => (t.layers, t.killInstantly) = (LayerMask.Of(Layers.PlayerDamageReceiver), true)).Child(FightYard.Flames());

    void Roof(float x)
    {
        var roof = Solid("Roof", x + 14, 27, 44, 2);
        for (int i = 0; i < 11; i++) WithArt(roof, "things/crate", x - 6 + 4 * i, 28);
    }

    void Perch(float x) => WithArt(Shelf("Perch", x + 26, 12, 12), "things/ledge", x + 26, 12);
}
