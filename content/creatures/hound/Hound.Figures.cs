using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Hound
{
    const string WildColors = "a7b2e2 4a4f96 8f99d2 444888 221a4a e3dcf2 3b2a60 ff9a82 b02a58 ffd2b8";

    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, average, life: 14, width: 4, height: 5.4f, speed: 34).WithLooks(walk: 9)
        .WithAttackBox(new(5, 3.4f), new(3.4f, 2.4f)).Attacks(Normal, Blow("Bite", damage: 7, push: 260, further: 4)).AttacksAfter(0.5f, 1.1f)
        .Tuned<AI2DController>(c => c.alignToGround = true).Tuned<EnemyGroundStateMachine>(m => SetDrops(m.dead)).Tameable(ControllableType.Wolf);

    public override string[] AttachmentBones => [Seat, Collar];

    public override string[] Coats =>
    [
        Dyed("ffb44c e05a2c f8a045 d2522c 6a1b2e ffddae 6a1b2e 639ee2 264289 c1d8f3"),
        Dyed("f4f6bc a8c878 e3ecad 9cbc71 46603a fafbe1 46603a c078b4 6a2c62 e6c9e1"),
        Dyed("ffd364 d87a28 f6bf57 ca7127 67301c ffebb9 67301c a9c766 4f6f36 dde9c2"),
        Dyed("e8b67a 8f5a38 d4a26b 865435 47271f f5dec3 47271f 4fb8b0 1a5666 b9e3df"),
    ];

    static string Dyed(string tones) => HeroSkin.Dye(tones, WildColors.Split(' '));

    public override SceneObject MakeMount() =>
        Mount.RiddenTwin<EnemyGroundControlledStateMachine>(this, ControllableType.Wolf, life: 40, width: 4, height: 6.6f, speed: 42, drag: 16)
        .WithAttackBoxAgainstFoes(new(5, 3.4f), new(3.4f, 2.4f)).Attacks(Normal, Blow("Bite", damage: 7, push: 420, every: 0)).Saddled(this, Seat, Collar)
        .Tuned<EnemyFight>(f =>
        {
            f.specialAttackSet = new() { Name = "Special", type = Special, attacks = [Blow("Lunge", damage: 12, push: 800, every: 0)] };
            f.specialAttackActions = [new() { inputId = ActionId.Special_Attack }, new() { inputId = ActionId.Controlled_Action }];
        })
        .Tuned<AI2DController>(c => c.jumpValues = [Jumps.Rising("Leap", force: 1180, glides: false)])
        .Tuned<EnemyGroundControlledStateMachine>(m =>
        {
            (m.normalMovStateC.dashCooldown, m.dash.dashDuration) = (0.8f, 0.4f);
            m.howl.timeBeforeCallAllies = 0.5f;
        });
}
