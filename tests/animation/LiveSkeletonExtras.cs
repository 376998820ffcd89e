/*
 * Draws a skeleton live with a SkeletonRenderer and checks two additions to it: a shadow with a
 * mesh of its own, and slots whose drawing is taken away. Each change shows only after the next
 * frames, so the tests run a few before they compare meshes or attachments.
 */
using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Characters that aren't baked can have a shadow, and can lose parts of their drawing.
public class LiveSkeletonExtras : GameTest
{
    readonly SceneObject figure = new SceneObject("Beetle").With<MeshRenderer>().With<SkeletonRenderer>(shown => shown.skeleton = Characters.SkeletonOf("Beetle"));

    static void Frames() => GameLoop.RunFrames(4, 1 / 60.0);

    [Fact]
    public void AShadowHasItsOwnColourAndCanBeMadeAgain()
    {
        figure.Get<SkeletonRenderer>().Refresh();
        var shadow = figure.Add<SpineShadow>();
        shadow.color = Color.Black;
        // The second round shows that a removed shadow leaves nothing behind that keeps a new one
        // from being made.
        for (int round = 0; round < 2; round++)
        {
            shadow.EnableSpineShadow();
            Frames();
            Mesh own = figure.Get<MeshRenderer>().SharedMesh, dark = figure.GetBelow<SpineShadowRenderer>().Get<MeshRenderer>().SharedMesh;
            Assert.Equal(own.Vertices.ToArray(), dark.Vertices.ToArray());
            Assert.Equal([Color.Black], dark.Colors.ToArray().Distinct());
            // The shapes are equal but the colours aren't. If the shadow coloured a shared mesh,
            // the figure would turn black too.
            Assert.DoesNotContain(Color.Black, own.Colors.ToArray());
            shadow.DisableSpineShadow();
            Frames();
            Assert.True(figure.GetBelow<SpineShadowRenderer>(true) == null);
        }
    }

    /// <summary>
    /// The # may be missing, and six digits mean full opacity. Text of another length, such as
    /// "#123", gives magenta.
    /// </summary>
    [Theory]
    [InlineData("#10203080", "#10203080"), InlineData("102030", "#102030ff"), InlineData("#123", "#ff00ffff"), InlineData("#12345", "#ff00ffff")]
    public void AClipNamesTheShadowsColour(string text, string meant) => Assert.Equal(Color.Hex(meant), SpineShadow.HexToColor(text));

    [Fact]
    public void ASlotStaysEmptyUntilItIsGivenBack()
    {
        var skeleton = figure.Get<SkeletonRenderer>();
        // The slot must show something at first, or the check for an empty one would pass by
        // itself.
        var slot = skeleton.Pose.Slots.ToArray().First(each => each.Attachment is not null);
        var change = new SpineChangingAttachment { skeletonRenderer = skeleton, slotToChange = slot.Definition.name, attachmentToApply = slot.AttachmentName };
        change.PermanentRemoveAttachment(skeleton);
        // Removing twice is the same as removing once: a single revert below gives the slot back.
        change.PermanentRemoveAttachment(skeleton);
        // While the slot is removed, even a direct request for its old drawing has no effect.
        change.SetNewAttachment();
        Frames();
        Assert.Null(slot.Attachment);
        change.RevertPermanentRemove(skeleton);
        change.SetNewAttachment();
        Frames();
        Assert.NotNull(slot.Attachment);
    }
}
