/// The pages of the playbill viewer, world by world.
public class ScrollViewerDatas : Asset
{
    public ScrollViewerUI.WorldInfo[] worldList = [];
}
