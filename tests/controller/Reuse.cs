using Brondelix.Content;

/// A character that comes out of the pool again keeps nothing from its last use.
public class Reuse : BodyTest
{
    readonly SceneObject template = Walker.Body(-1);
    readonly Clip walk = new() { Name = "Walk", length = 1 }, limp = new() { Name = "Limp", length = 1 };

    public Reuse()
    {
        var graph = new AnimatorGraph().Float("SpeedX", 3).Bool("AlwaysGrounded").Bool("Brave", true).Int("Mood", 7).Bool("IsJumping").Bool("Pushed");
        graph.Layer("Base").State("Walk", walk, tag: "Calm");
        var looks = new SceneObject("Graphics", template.Transform).With<Animator>(a => a.graph = graph);
        new SceneObject("Hat", looks.Transform);
        template.Get<Custom2DController>().graphics = looks;
        PlayerNetSpawner.disabledAnimatorsHandler = new SceneObject("Parked");
        Floor(-100, 100);
    }

    Custom2DController Take() => PrefabPool.Instantiate(template, new Vector3(30, 0, 0), Quaternion.Identity).Get<Custom2DController>();

    static float FallOf(Custom2DController c) => c.CustomGravity * c.ApplyGravityBonus(1);

    [Fact]
    public void ACharacterIsAsGoodAsNewAfterAHundredLives()
    {
        var first = Take();
        Wait(0.3f);
        var wanted = (first.RunSpeed, FallOf(first), first.canDie, first.GetScale(), first.RigidB2D.Kind, first.groundLayer);
        int deaths = 0, falls = 0;
        first.OnDeathEvent += () => deaths++;

        for (int life = 1; life <= 100; life++)
        {
            var c = TakeAgain(first, life);
            Assert.Same(first, c);
            PutThroughEverything(c);
            PrefabPool.Release(c.Object);
            Assert.False(c.Object.ActiveInHierarchy);
            if (life % 10 == 0) Wait(0.1f);
        }

        var again = Take();
        Wait(0.3f);
        Assert.Same(first, again);
        Assert.Equal(wanted, (again.RunSpeed, FallOf(again), again.canDie, again.GetScale(), again.RigidB2D.Kind, again.groundLayer));
        Assert.Equal((1, 1, false, false), (again.GetReceiveDamageMultiplier(), again.ApplyDamageBonus(1), again.Invisible, again.Hidden));
        Assert.Equal(0, Enum.GetValues<BonusType>().Sum(again.GetRemainingTime));
        Assert.True(again.IsGrounded && again.EnableInputs && again.Animator.IsOnAndActive && again.Animator.speed == 1);
        Assert.Equal((true, 7), (again.Animator.GetBool("Brave"), again.Animator.GetInt("Mood")));
        again.UpdateAnimatorData();
        Assert.Equal("Walk", again.GetCurrentAnimName());
        Assert.Same(again.Transform, again.graphics.Transform.Parent);
        Assert.True(again.graphics.Transform.Child(0).Object.Active);

        again.Death(null);
        again.Death(null);
        Assert.Equal((1, true), (deaths, again.IsDead));

        // A landing is reported only once, although the character was reused a hundred times.
        again.PhysicColComp[0].Get<CollidingEnumerator>().StartCollisionEvent += _ => falls++;
        again.SetPosition(new(40, 20, 0));
        Wait(2);
        Assert.Equal(1, falls);
    }

    static Custom2DController TakeAgain(Custom2DController first, int life) => life == 1 ? first : PrefabPool.Instantiate(
        first.Get<PrefabPool.PooledObject>().model, new Vector3(30, 0, 0), Quaternion.Identity).Get<Custom2DController>();

    // Everything that can happen to a character.
    void PutThroughEverything(Custom2DController c)
    {
        c.ReceiveBonus(BonusType.Speed, 2, 60, null, false);
        c.ReceiveBonus(BonusType.Gravity, 3, 60, null, false);
        c.ReceiveBonus(BonusType.Damage, 4, 60, null, false);
        c.ReceiveBonus(BonusType.DamageReceiveMultiplier, 5, 60, null, false);
        c.ReceiveBonus(BonusType.Invincibility, 0, 60, null, false);
        c.SizeBonus(2, 60, null, instant: true);
        c.CustomGravity = 1;
        c.AddControllerInitialModifiedPropertyValue("canDie", typeof(bool), c.canDie);
        c.canDie = false;
        c.OverrideAnimation(walk, limp);
        c.Animator.SetBool("Brave", false);
        c.Animator.SetInt("Mood", 1);
        c.SetToSecondaryGround();
        c.SetToSecondaryGround();
        c.SetAnimatorSpeed(0.5f);
        c.RigidB2D.Kind = BodyKind.Kinematic;
        c.EnableInputs = false;
        c.Invisible = true;
        c.HideAll(true);
        c.IsDead = true;
    }
}
