using static InputVisual.GlyphEntry;

/// A short line that teaches one thing, with the buttons for it and perhaps a picture.
public class Hint
{
    public enum HintSeparator { None = 0, Plus = 1, Slash = 2 }
    public enum HintImageType { None = 0, Image = 1, AnimatedImage = 2 }
    public enum HintImagePosition { Center = 0, Right = 1 }

    public string Name = "";
    [I2Term] public string localizedMessageToShow = "";

    public bool displayInput = true;
    public int actionToShow;
    public GlyphType glyphType;
    public bool applyIcon2;
    public int actionToShow2;
    public GlyphType glyphType2;
    public HintSeparator actionSeparatorType;

    public HintImageType imageType;
    public float imageSeparatorSize = 20;           // room before the picture
    public HintImagePosition imagePosition;
    public Sprite imageSprite;
    public float spriteSize = 70;
    public Skeleton skeletonDataAsset;
    public Material skeletonMaterial;
    public string startingAnimation = "";
    public float animScale = 1;
    public SceneObject prefab;                      // anything else to show on the banner

    public bool displayText = true;
    public bool overrideTextMaxSize;
    public float overrideTextSize = 370;            // greatest width of the text, if the usual one is overridden
}
