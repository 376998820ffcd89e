/// Things that hang on a character's bone, which is 2 units ahead and 4 up, and turned by 30 degrees.
public class BoneFollowing : ActorTest
{
    BoneFollower Follower(Transform parent, Action<BoneFollower> set = null)
    {
        var follower = new SceneObject("Thing", parent).Add<BoneFollower>();
        follower.boneName = "FXbone";
        set?.Invoke(follower);
        // The animator is given last, when the bone's name and the options are in place.
        follower.CustomAnimator = actor.customAnimator;
        return follower;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFollowerLiesWhereTheBoneIsDrawnEvenMirrored(bool isMirrored)
    {
        if (isMirrored) actor.FlipCharacter(true);
        var child = Follower(actor.customAnimator.Transform);
        var sibling = Follower(actor.Transform);
        // Without a parent it can't inherit the mirrored scale, so it has to take the flip from
        // the skeleton.
        var stranger = Follower(null, f => f.followSkeletonFlip = true);
        Play("Point", 0.2f);
        var bone = actor.Transform.PointToWorld(new(2, 4, 0));
        // One unit along the bone, (2.866, 4.5) as the actor sees it. Comparing it with the
        // follower's own x axis checks turn and mirroring, which the position alone wouldn't show.
        var tip = actor.Transform.PointToWorld(new Vector3(2, 4, 0) + new Vector3(Angles.ToDirection(30), 0));
        foreach (var follower in new[] { child, sibling, stranger })
        {
            Assert.Equal(0, Vector3.Distance(bone, follower.Transform.Position), 0.01f);
            Assert.Equal(0, Vector3.Distance(tip, follower.Transform.PointToWorld(Vector3.UnitX)), 0.01f);
        }
    }

    [Fact]
    public void AFollowerMayLagAndKeepItsOwnDepthAndTurn()
    {
        var follower = Follower(null, f => (f.followSpeed, f.followZPosition, f.followBoneRotation) = (6, false, false));
        follower.Transform.Position = new(12, 4, 3);
        Play("Point", 0.001f);
        var bone = actor.Transform.PointToWorld(new(2, 4, 0));
        // Sets a gap of 10 once the clip runs. In one frame at speed 6 the follower closes a tenth
        // of it, which leaves 9.
        follower.Transform.Position = bone + new Vector3(10, 0, 3);
        Frame();
        Assert.Equal(bone.X + 9, follower.Transform.Position.X, 0.01f);
        // Depth 3 is its own, and its angle stays 0 although the bone is turned by 30 degrees.
        Assert.Equal((3, 0), (follower.Transform.Position.Z, follower.Transform.Angle));
    }

    [Fact]
    public void AnAttackFollowsItsBoneOnlyWhileItCanHit()
    {
        var fist = new SceneObject("Fist", actor.customAnimator.Transform);
        var collider = fist.Add<CircleCollider>();
        // With its collider off the attack can't hit, so the follower must leave the fist where it
        // is.
        collider.Enabled = false;
        fist.Add<FightCollider>();
        var follower = fist.Add<BoneFollower>();
        follower.boneName = "FXbone";
        follower.CustomAnimator = actor.customAnimator;
        Play("Point", 0.2f);
        Assert.Equal(Vector3.Zero, fist.Transform.LocalPosition);
        collider.Enabled = true;
        // A single frame is enough to bring the fist to the bone once the collider is on.
        Frame();
        Assert.Equal(2, fist.Transform.LocalPosition.X, 0.01f);
    }
}
