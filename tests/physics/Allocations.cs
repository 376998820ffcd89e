/// <summary>
/// Checks that physics steps and queries leave no garbage on the managed heap. It builds a crowded
/// scene of ground, zones, crates and heroes with moving child colliders, then drives it through
/// Play in rounds of 100 steps. The first 1000 steps let buffers grow to their full size, and the
/// next 1000, with the same inputs, must allocate 0.
/// </summary>
public class Allocations : PhysicsTest
{
    [Fact]
    public void Steps_and_queries_allocate_nothing()
    {
        Physics.Gravity = new(0, -50);
        // The ground runs from x = 120 down to -116, with heights between -1 and 1.
        Line(Enumerable.Range(0, 60).Select(i => new Vector2(120 - i * 4, MathF.Sin(i))).ToArray());
        for (int i = 0; i < 10; i++) Zone(i * 12 - 60, 2, 6, 6);
        var crates = Enumerable.Range(0, 8).Select(i => Crate(i * 20 - 70, 4)).ToArray();
        var heroes = Enumerable.Range(0, 8).Select(i => Hero(i * 20 - 80, 6)).ToArray();
        var bones = heroes.Select(hero => new SceneObject("bone", hero.Transform).Transform).ToArray();
        foreach (var hero in heroes) hero.Interpolated = true;
        foreach (var bone in bones)
        {
            bone.Object.Add<BoxCollider>();
            new SceneObject("tip", bone).Add<CapsuleCollider>().IsTrigger = true;
        }
        var hits = new Hit[5];
        var found = new Collider[5];
        var points = new ContactPoint[5];
        // Lives outside Play, so the measured call goes on at step 1000, which is again the start
        // of a round.
        int step = 0;

        void Play(int steps)
        {
            for (int last = step + steps; step < last; step++)
            {
                // One full turn per round: at step 25 the beat is a quarter turn, the sine is 1
                // and the hero runs at 20.
                float beat = step % 100 / 100f * MathF.Tau;
                for (int i = 0; i < heroes.Length; i++)
                {
                    if (step % 100 == 0)                       // puts everything back, so that all rounds are alike
                    {
                        (heroes[i].Position, heroes[i].Velocity) = (new(i * 20 - 80, 6), default);
                        (crates[i].Position, crates[i].Angle, crates[i].Velocity, crates[i].AngularVelocity) = (new(i * 20 - 70, 4), 0, default, 0);
                    }
                    var body = heroes[i];
                    var collider = body.Get<CapsuleCollider>();
                    body.Velocity = new(MathF.Sin(beat) * 20, step % 100 == 0 ? 30 : body.Velocity.Y);
                    body.Transform.LocalScale = new(MathF.Sin(beat) < 0 ? -1 : 1, 1, 1);
                    bones[i].SetLocal(new(3, MathF.Cos(beat) * 2, 0), Angles.PlaneRotation(beat * 50), new(1 + MathF.Sin(beat) / 2, 1, 1));
                    // Off at steps 0 and 50 and on again two steps later, so that touches also end
                    // and begin while allocations are counted.
                    if (step % 50 == 0) collider.Enabled = false;
                    if (step % 50 == 2) collider.Enabled = true;
                    Physics.RayCast(body.Position, -Vector2.UnitY, 10, LayerMask.All, hits);
                    Physics.BoxCast(body.Position, new(3, 7), 10, Vector2.UnitX, 10, LayerMask.All, hits);
                    Physics.OverlapCircle(body.Position, 5, LayerMask.All, found);
                    collider.Cast(-Vector2.UnitY, 5, LayerMask.All, hits);
                    collider.GetContacts(points);
                }
                GameLoop.RunFrame(Clock.Step);
            }
        }

        Play(1000);
        Assert.Equal(0, Allocated.By(() => Play(1000)));
    }
}
