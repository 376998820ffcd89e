public class FarCanvasTests : GameTest
{
    /// Works out where a mesh's first corner lies relative to the camera, as the window's painter does.
    class Corners : Painter
    {
        public Vector3 Eye, Last;

        public override void Draw(Mesh mesh, Material material, Texture texture, in Matrix4x4 place, Color color) =>
            Last = Vector3.TransformNormal(mesh.Vertices[0], place) + (place.Translation - Eye + RoundingCorrection);
    }

    [Fact]
    public void A_canvas_far_from_the_worlds_centre_is_drawn_just_as_exactly()
    {
        var corners = new Corners();
        Painter.Current = corners;
        var camera = new SceneObject("Camera").Add<Camera>();
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        (canvas.camera, canvas.distance, canvas.Kind) = (camera, 10, CanvasKind.BeforeCamera);
        var panel = new SceneObject("Panel", canvas.Transform).Add<CanvasRect>();
        panel.AnchoredPosition = new(123.4f, -77.7f);
        new SceneObject("Image", panel.Transform).Add<Image>().Box.AnchoredPosition = new(31.3f, 5.5f);
        GameLoop.RunFrames(2);
        var near = corners.Last;
        Assert.NotEqual(default, near);
        for (int i = 0; i < 10; i++)
        {
            corners.Eye = camera.Transform.Position = new(-100000 + i * 0.37f, -100000 - i * 0.11f, 0);
            GameLoop.RunFrames(1);
            Assert.InRange(Vector3.Distance(near, corners.Last), 0, 1e-4f);     // a hundredth of a pixel
        }
    }
}
