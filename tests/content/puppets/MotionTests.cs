using Brondelix.Content.Puppets;

public class MotionTests
{
    public static TheoryData<string> Everyone => [.. Cast.Everyone];
    public static TheoryData<string> WithFeet => [.. Cast.Everyone.Where(name => Cast.Make(name).Find("foot-far") != null)];

    /// A foot on the ground moves back exactly as fast as the character moves on.
    [Theory]
    [MemberData(nameof(WithFeet))]
    public void PlantedFeetDontSlide(string name)
    {
        var puppet = Cast.Make(name);
        foreach (var motion in puppet.Motions.Where(motion => motion.WalkingSpeed != 0))
        {
            var pictures = new SimulatedMotion(puppet, motion).Frames;
            foreach (var foot in new[] { puppet.Find("foot"), puppet.Find("foot-far") })
            {
                int planted = 0;
                foreach (var point in new[] { puppet.Heel, puppet.BallOfFoot })
                    for (int i = 1; i < pictures.Count; i++)
                    {
                        Vector2 before = OnGround(pictures[i - 1], point), now = OnGround(pictures[i], point);
                        if (before.Y > 2 || now.Y > 2) continue;
                        planted++;
                        Assert.True(MathF.Abs(now.X - before.X) < 4, $"{motion.Name}: {foot.Name} slides from {before.X} to {now.X}");
                    }
                Assert.True(planted > pictures.Count / 8, $"{motion.Name}: {foot.Name} hardly touches the ground");

                // Returns where a point of the sole is on the ground. The puppet walks on the spot, so the way that it would have covered is added.
                Vector2 OnGround(SimulatedMotion.MotionFrame picture, Vector2 point) =>
                    picture.Joints[foot.Index].Spot + Geometry.Turned(point, picture.Joints[foot.Index].Turn) + new Vector2(motion.WalkingSpeed * picture.Time, 0);
            }
        }
    }

    /// The warning shows from the first frame, and nothing happens before its time is over.
    [Theory]
    [InlineData("Wasp", 0.7f)]
    [InlineData("Snail", 0.6f)]
    [InlineData("Caller", 1.2f)]
    public void AnAttackGivesWarning(string name, float ready)
    {
        var attack = Cast.Make(name).Motions.Single(motion => motion.Name == "Attack");
        Assert.Equal("alarm", attack.PoseAt(0).Sign);
        Assert.Equal(ready, attack.Calls.Where(call => call.method == "AttackColOn" || call.text == "Caller_Horn").Min(call => call.time));
    }

    [Theory]
    [MemberData(nameof(Everyone))]
    public void LimbsStayTogether(string name)
    {
        var puppet = Cast.Make(name);
        foreach (var motion in puppet.Motions)
            Assert.True(new SimulatedMotion(puppet, motion).Frames.All(picture => picture.Joints.All(joint => joint.Spot.Length() < 2 * puppet.SpaceNeeded && joint.Scale.Length() < 4)), motion.Name);
    }

    [Theory]
    [MemberData(nameof(Everyone))]
    public void LoopsHaveNoSeam(string name)
    {
        var puppet = Cast.Make(name);
        foreach (var motion in puppet.Motions.Where(motion => motion.Loops))
        {
            var pictures = new SimulatedMotion(puppet, motion).Frames;
            foreach (var joint in puppet.Joints)
            {
                float Step(int i) => Vector2.Distance(pictures[i].Joints[joint.Index].Spot, pictures[(i + 1) % pictures.Count].Joints[joint.Index].Spot);
                float usual = Enumerable.Range(0, pictures.Count - 1).Max(Step);
                Assert.True(Step(pictures.Count - 1) < usual * 1.3f + 1, $"{motion.Name}: {joint.Name} jumps by {Step(pictures.Count - 1)}, else by at most {usual}");
            }
        }
    }
}
