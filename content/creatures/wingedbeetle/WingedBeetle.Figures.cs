/*
 * Builds the winged beetle as a wild foe and as a mount, and lists the coats he can wear. Make
 * tunes a state machine that switches between ground and air, while MakeMount uses one that a
 * rider steers in flight. Both have the same attack box and a ram, but only the wild one has the
 * dive and the helmet that opens when he is helpless. His seat bone ties the mount to its rider.
 */
using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class WingedBeetle
{
    /// <summary>
    /// Eight colours, and each coat in Coats lists eight as well. Keep their number and order in
    /// step, because Dyed hands both lists to HeroSkin.Dye.
    /// </summary>
    const string WildColors = "b98ac0 5c3a78 8a62a8 6b4488 ff7d73 b02a52 7a1f46 a02650";

    // He rams, runs off, takes to the air, dives, gets stuck in the ground, and walks again.
    public override SceneObject Make() => Foe.Body<EnemyGroundAndAirStatemachine>(Name, average, life: 11, width: 3.6f, height: 5.4f, speed: 16)
        .WithLooks(walk: 8)
        .WithAttackBox(new(5, 3.4f), new(2.5f, 1.9f)).Attacks(Normal, Blow("Ram", damage: 8, push: 300, further: 3))
        .Attacks(Specific, Blow("Dive", damage: 10, push: 360)).AttacksAfter(0, 0.3f)
        .Tuned<AI2DController>(c => c.maxSpeedY = 20)
        .With<Helmet>(h => (h.onlyOpenWhenHelpless, h.helplessDamageRatio, h.coversBackToo) = (true, 2.5f, true))
        .With<HintOnBlockedHits>(h => (h.hintID, h.repeatAfter) = (Hints.Dive, 8))
        .Tuned<EnemyFight>(f => (f.minAttackDistance, f.hitsBeforeAnswer, f.blocksBeforeCounterAttack) = (5.5f, 3, 3)).KeepsAttackingWhenHit()
        .Tuned<EnemyGroundAndAirStatemachine>(m =>
        {
            // The 1.6 seconds without movement after a dive go with the Stuck clip, which has him
            // back on his feet at 1.6 and ends at 1.7. Change one and the other needs a look.
            m.haveGroundState = true;
            (m.enemy_GroundAndAir_RunFarFromPlayers.distanceFromPlayer, m.enemy_GroundAndAir_RunFarFromPlayers.maxTimeInState) = (20, 2);
            (m.airToTarget.distanceFromPlayer, m.airToTarget.maxAngleFromUp) = (15, 40);
            (m.enemy_GroundAndAir_FlyAttack.rotationSpeed, m.enemy_GroundAndAir_FlyAttack.goToGroundAtEnd,
                m.enemy_GroundAndAir_FlyAttack.noMoveAfterHitGround) =
                (7, true, 1.6f);
            m.enemy_GroundAndAir_FlyAttack.fxOnTouchGround = FightEffects.Burrow;
        }).Tameable(ControllableType.None);

    /// <summary>
    /// The constructor marks this bone on his chest, and MakeMount puts the rider on it.
    /// </summary>
    public override string[] AttachmentBones => [Seat];

    public override string[] Coats =>
    [
        Dyed("ffb44c d2522c f8a045 e06a34 639ee2 264289 1d2f66 335a9e"),
        Dyed("f4f6bc 86a65e e3ecad 9cbc71 c078b4 6a2c62 4a1c46 8a4482"),
        Dyed("ffd364 b8651f f6bf57 ca7127 a9c766 4f6f36 36502a 6b8f48"),
        Dyed("e8b67a 74462b d4a26b 865435 4fb8b0 1a5666 10404e 2c8088"),
    ];

    /// <summary>
    /// Split cuts at each single space, so a doubled space in WildColors would add an empty entry
    /// and shift the colours after it.
    /// </summary>
    static string Dyed(string tones) => HeroSkin.Dye(tones, WildColors.Split(' '));

    // He flies until his rider has had enough, and rams foes in front of him.
    public override SceneObject MakeMount() =>
        Mount.RiddenTwin<EnemyFlyControlledStateMachine>(this, ControllableType.None, life: 40, width: 3.6f, height: 6.6f, speed: 26, drag: 5)
        .WithAttackBoxAgainstFoes(new(5, 3.4f), new(2.5f, 1.9f)).Attacks(Normal, Blow("Ram", damage: 8, push: 420, every: 0)).WithRider(Seat)
        .Tuned<AI2DController>(c => (c.maxSpeedY, c.alignToGround) = (26, false)).Tuned<EnemyFight>(f => f.canControlledAttackInAir = true)
        .Tuned<EnemyFlyControlledStateMachine>(m => m.specialJump.forceXDuringTime = Curve.Line(0, 2.4f, 1, 1));
}
