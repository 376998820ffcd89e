using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Fry
{
    public override SceneObject Make() => MakeBody()
        .WithState<EnemyOnHatHolder>(StateNames.OnHat, h => (h.state.leapSound, h.state.hintID) = (SoundOf("fry", Cry.Warning), Hints.Hat))
        .SometimesEnters<HeroLooksAway>(StateNames.OnHat, often: 12);

    /// The fry without its trick with the hat.
    protected SceneObject MakeBody() => Foe.Body<EnemyGroundStateMachine>(Name, little, life: 2, width: 2.4f, height: 2.6f, speed: 14).WithLooks(walk: 8)
        .WithAttackBox(new(2.6f, 3), new(0.4f, 2)).Attacks(Normal, Blow("Bump", damage: 3, push: 120, every: 1.6f, further: 1.5f)).AttacksAfter(0, ShortRestTime)
        .Tuned<AI2DController>(c => c.receiveForceFromHitsRatio = 1.25f).Tuned<EnemyGroundStateMachine>(m => SetDrops(m.dead, 0.1f));
}
