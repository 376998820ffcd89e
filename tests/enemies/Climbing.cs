using Brondelix.Content;

/// Foes follow heroes onto boughs.
public class Climbing : GroundFoeTest
{
    [Theory, InlineData(10), InlineData(16)]
    public void AWalkerFollowsAHeroOntoABoughAndDownAgain(float height)
    {
        EngineObject.Copy(Boughs.Perch(18), new Vector3(0, height, 0), Quaternion.Identity);
        var foe = Spawn(Kind(), 20);
        hero.SetPosition(new(1, height + 0.5f, 0));
        float top = 0;
        Until(() => { top = MathF.Max(top, foe.GetRigidPosition().Y); return foe.GetRigidPosition().Y > height - 0.5f && foe.IsGrounded; }, 8);
        Assert.InRange(top, height, height + 10);
        hero.SetPosition(new(1, 0.1f, 0));
        Until(() => foe.GetRigidPosition().Y < 1, 4);
    }
}
