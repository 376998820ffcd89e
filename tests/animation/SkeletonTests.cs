/// <summary>
/// Builds small skeletons in code and checks them at three levels: the pose alone, the mesh written
/// from a pose, and the objects a SkeletonRenderer keeps in a scene. The pose tests call Apply and
/// Write themselves, while the scene tests need a frame to pass before a change can be seen. Bone
/// places are in drawing units, which drawingScale turns into units of the scene.
/// </summary>
public class SkeletonTests : GameTest
{
    /// A leg of two bones, ten units each, bent a little at the knee, hanging from a hip at height 19.
    static Skeleton Leg()
    {
        var leg = new Skeleton { Name = "Leg", drawingScale = 0.1f };
        leg.AddBone("root");
        leg.AddBone("hip", "root", 0, 19);
        // Angles add up along the bones, so the shin points to -80 - 20 = -100 degrees. Thigh and
        // shin lean 10 degrees to opposite sides, which puts the foot straight below the hip.
        leg.AddBone("thigh", "hip", angle: -80);
        leg.AddBone("shin", "thigh", 10, angle: -20);
        leg.AddBone("foot", "shin", 10);
        return leg;
    }

    [Fact]
    public void ClothBendsWithoutTearing()
    {
        var scarf = new Skeleton();
        scarf.AddBone("one", length: 10);
        scarf.AddBone("two", "one", 10, length: 10);
        scarf.AddBone("three", "two", 10, length: 10);
        scarf.AddSlot("scarf", "one");
        // The drawing reaches from X 0 to 30 and from Y -2 to 2. Twelve columns and one row make
        // two lines of 13 points, the lower line first.
        scarf.AddDrawing("scarf", "scarf", new(30, 4), new(0, 2)).Bend(12, 1, "one", "two", "three");
        var pose = new SkeletonPose(scarf);
        var mesh = new Mesh();
        PoseMesh.Write(pose, mesh);
        Assert.Equal(new Vector3(30, 2, 0), mesh.Vertices[^1]);

        scarf.AddClip("Wave", 1).Turn("two", (0, 40)).Turn("three", (0, 40));
        pose.Apply(scarf.FindClip("Wave"), 0);
        PoseMesh.Write(pose, mesh);
        // The first corner hangs on the bone that doesn't turn, so it must not move.
        Assert.Equal(new Vector3(0, -2, 0), mesh.Vertices[0]);
        // The bones now point to 0, 40 and 80 degrees. The end rises by 10 * sin 40 + 10 * sin 80,
        // about 16, so 12 leaves room for the soft bend.
        Assert.True(mesh.Vertices[^1].Y > 12);
        // Neighbours are 30 / 12 = 2.5 apart when flat. The range allows some squeezing and
        // stretching at the joints, but no tear or fold.
        for (int i = 1; i <= 12; i++) Assert.InRange(Vector3.Distance(mesh.Vertices[i], mesh.Vertices[i - 1]), 1.2f, 3.6f);
    }

    [Fact]
    public void SlotsShowTheSkinsDrawingOrElseThatOfTheFirstSkin()
    {
        var face = new Skeleton();
        face.AddBone("head");
        face.AddSlot("eyes", "head", order: 2);
        face.AddSlot("skin", "head", order: 1);
        face.AddDrawing("eyes", "eyes-open", new(4, 4), new(2, 2), "open");
        face.AddDrawing("eyes", "eyes-closed", new(4, 4), new(2, 2), "closed");
        face.AddDrawing("eyes", "gold-eyes", new(8, 8), new(4, 4), "open", skin: "Gold");
        face.AddDrawing("skin", "skin", new(9, 9), new(0, 0));
        var pose = new SkeletonPose(face);
        Assert.Equal("eyes-open", pose.FindSlot("eyes").Attachment.art);
        pose.Skin = "Gold";
        Assert.Equal("gold-eyes", pose.FindSlot("eyes").Attachment.art);
        pose.FindSlot("eyes").AttachmentName = "closed";
        // Gold has no closed eyes, so the slot falls back to the first skin, although the pose
        // still wears Gold.
        Assert.Equal("eyes-closed", pose.FindSlot("eyes").Attachment.art);
        pose.FindSlot("eyes").AttachmentName = "";
        Assert.Null(pose.FindSlot("eyes").Attachment);
        Assert.Equal(["skin", "eyes"], pose.DrawOrder.ToArray().Select(slot => slot.Definition.name));
        // The order can be changed on the pose, and DrawOrder must be sorted again: 0 now comes
        // before the skin's 1.
        pose.FindSlot("eyes").Order = 0;
        Assert.Equal(["eyes", "skin"], pose.DrawOrder.ToArray().Select(slot => slot.Definition.name));
    }

    [Fact]
    public void ALiveSkeletonIsDrawnWithItsSlotsOwnMaterialsAndRoomInBetween()
    {
        var claws = new Skeleton();
        claws.AddBone("arm");
        foreach (string claw in new[] { "back", "middle", "front" })
        {
            claws.AddSlot(claw, "arm");
            claws.AddDrawing(claw, claw, new(1, 1), default);
        }
        var o = new SceneObject("Claws");
        var main = o.Add<MeshRenderer>();
        main.SharedMaterial = new();
        o.Add<SkeletonRenderer>().skeleton = claws;
        GameLoop.RunFrames(1);
        // Three drawings of four corners share one mesh as long as nothing separates them.
        Assert.Equal(12, main.SharedMesh.VertexCount);

        o.Add<SkeletonGap>().slotsInFront.Add("front");
        var glow = new Material();
        o.Get<SkeletonRenderer>().SetSlotMaterial("middle", glow);
        GameLoop.RunFrames(1);
        var parts = o.GetAllBelow<MeshRenderer>();
        Assert.Equal([4, 4, 4], parts.Select(part => part.SharedMesh.VertexCount));
        // The middle claw is a part of its own because of its material, the front one because of
        // the gap. The front part's order rises by 2, so another object can be drawn between at 1.
        Assert.Equal([0, 0, 2], parts.Select(part => part.order));
        Assert.Same(glow, parts[1].SharedMaterial);

        o.Get<SkeletonGap>().Enabled = false;
        o.Get<SkeletonRenderer>().SetSlotMaterial("middle", null);
        GameLoop.RunFrames(1);
        Assert.Equal(12, main.SharedMesh.VertexCount);
        // Parts that are no longer needed are switched off, not destroyed, so the list made above
        // is still valid.
        Assert.All(parts.Skip(1), part => Assert.False(part.Enabled));
    }

    [Fact]
    public void ObjectsFollowTheirBonesOrLeadThem()
    {
        var o = new SceneObject("Leg");
        // The mirrored object makes the test cover the way between the two spaces, where signs are
        // easily lost.
        o.Transform.LocalScale = new(-1, 1, 1);
        var shown = o.Add<SkeletonRenderer>();
        shown.skeleton = Leg();
        var player = o.Add<ClipPlayer>();
        shown.skeleton.AddClip("Kick", 1, loops: true).Turn("thigh", (0, 80));
        var bones = BoneObject.MakeAll(shown);
        player.Play("Kick");
        GameLoop.RunFrames(1);
        var shin = bones.Find("root/hip/thigh/shin");
        // The clip lifts the thigh to -80 + 80 = 0 degrees, so the shin begins at (10, 19). Scaled
        // by 0.1 and mirrored that is (-1, 1.9), and its angle of -20 turns into 20.
        Assert.True(Vector3.Distance(new(-1, 1.9f, 0), shin.Position) < 1e-4f);
        Assert.Equal(20, shin.Angle, 2);

        // From here on the object sets the bone. Its place (-3, 2) goes back through the mirror to
        // (3, 2), and the angle it wasn't told to change stays at -20 in the skeleton.
        shin.Get<BoneObject>().leadsBone = true;
        shin.Position = new(-3, 2, 0);
        GameLoop.RunFrames(1);
        Assert.True(Vector2.Distance(new(3, 2), shown.Pose.FindBone("shin").PlaceInSkeleton) < 1e-4f);
        Assert.Equal(-20, shown.Pose.FindBone("shin").AngleInSkeleton, 2);
    }
}
