/// The pictures that cameras draw into.
public class PictureTests : GameTest
{
    // A window that is dragged has another size in each frame. Spare pictures of all these sizes would fill gigabytes.
    [Fact]
    public void ADraggedWindowLeavesNoOldPicturesBehind()
    {
        var lent = new List<Picture>();
        for (int width = 1000; width < 1010; width++)
        {
            Screen.Width = width;
            lent.Add(Picture.Borrow(Screen.Picture.Width, Screen.Picture.Height));
            Picture.Return(lent[^1]);
            GameLoop.RunFrame(0.02);
        }
        Assert.Single(lent, static picture => picture != null);
    }
}
