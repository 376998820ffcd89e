using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Gives a hero his rows of blows, and the box with which they hit.
public static class HeroAttacks
{
    const int ComboOfTen = 2;                      // thresholds of the combo meter that a hero has passed after ten hits
    const int BlowsWithoutCombo = 3;               // this many blows in a row need no combo; for the blows after them, the combo meter must have reached `ComboOfTen`
    const float ClipOverrun = 0.5f;                // seconds that a blow may outlast its clip before the game ends it
    const float MaxDiveTime = 4;                   // seconds
    const float DiveSpeed = 1.5f;                  // units in a step of physics

    /// Gives a hero his blows. The clips of `looks` move the hit box to where each blow lands, and switch it on.
    public static void AddAttacks(this SceneObject hero, SceneObject looks)
    {
        AddAttackSets(hero, looks,
            [.. Blow.All.GroupBy(blow => blow.Set).Select(row => Set(row.Key, [.. row.Select(Attack)])),
                Set(PlayerAttackSetType.Ultimate, [PowerAttack()])],
            new(3, 3), new(7, 6), box =>
        {
            if (looks.Get<CustomAnimator>().Is(out var frames)) box.With<BoneFollower>(f => (f.customAnimator, f.boneName) = (frames, Smearing.BlowBone));
        });
    }

    /// For a form with only one row of blows, which always strikes in the same place. Middle and size are in units.
    public static void AddAttacks(this SceneObject form, SceneObject looks, Vector2 middle, Vector2 size, params Blow[] row) =>
        AddAttackSets(form, looks, [Set(row[0].Set, [.. row.Select(Attack)])], middle, size);

    static void AddAttackSets(SceneObject body, SceneObject looks, PlayerAttacksSet[] sets, Vector2 middle, Vector2 size, Action<SceneObject> set = null)
    {
        var fight = body.Get<PlayerFight>();
        fight.attackSets = sets;
        looks.Child("Blow", box =>
        {
            box.At(middle.X, middle.Y).Scaled(size.X, size.Y).OnLayer(Layers.PlayerFightCollider)
                .With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (Vector2.One, true, false))
                .With<FightCollider>(c => c.attachedGameObject = body);
            set?.Invoke(box);
            fight.attackColliders.attackCol = box.Get<Collider>();
        });
    }

    static PlayerAttacksSet Set(PlayerAttackSetType type, PlayerAttack[] attacks) => new() { Name = type.ToString(), type = type, attacks = attacks };

    static PlayerAttack Attack(Blow blow)
    {
        var (_, ready, length) = blow.Timing;
        bool isSpecial = blow.Set == PlayerAttackSetType.Special;
        float freeze = 0.02f + 0.014f * blow.Damage;               // hero and foe stand still for a moment, so that players feel the blow
        var attack = new PlayerAttack
        {
            Name = blow.Name,
            duration = ready,
            damageValue = blow.Damage,
            ForceApplied = new(blow.Push, blow.Lift),
            stunValue = blow.Damage / 2,
            stunDuration = freeze,
            stunPhysicDuration = freeze,
            movementRatioX = 1,
            movementRatioY = 1,
            heavySound = blow.IsHeavy,
            hitFxType = blow.IsHeavy ? PlayerAttack.PlayerHitFxType.heavy : PlayerAttack.PlayerHitFxType.normal,
            isSpecialAttack = isSpecial,
            interuptible = !isSpecial,                              // a hit hurts him, but doesn't end the special blow that he has wound up
            comboMeterThresholdCountNeeded = blow.IndexInSet < BlowsWithoutCombo ? 0 : ComboOfTen,
            maxAttackDurationRatio = (length + ClipOverrun + (isSpecial ? Blow.WindUpTime : 0)) / ready,
            goOutAtkIfAirTimeBonus = length + ClipOverrun - ready,
        };
        // he hangs in the air for the blow and sinks after it, so that nobody can kick his way over a gap
        if (blow.IsAirborne) attack.gravityMovement = new(new CurveKey(0, 0.4f), new(0.3f, 0.6f), new(0.7f, 1.6f));
        if (blow.Set != PlayerAttackSetType.Crush) return attack;
        (attack.gravityMovement, attack.overrideTavikBoxMovement, attack.yMovementForce) = (Curve.Line(0, 0, 1, 0), true, -DiveSpeed);
        attack.maxAttackDurationRatio = MaxDiveTime / ready;
        return attack;
    }

    // each power sets its own damage
    static PlayerAttack PowerAttack() =>
        new() { Name = "Power", duration = 1, ForceApplied = new(40, 260), stunValue = 4, interuptible = false, heavySound = true, hitFxType = PlayerAttack.PlayerHitFxType.heavy };
}
