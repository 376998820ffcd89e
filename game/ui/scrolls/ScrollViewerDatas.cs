// later: its contents.
public class ScrollViewerDatas : Asset;
