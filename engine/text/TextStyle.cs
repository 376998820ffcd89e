namespace Brondelix.Engine;

/// How a text fills its rectangle.
public struct TextStyle()
{
    public float Size = 32;                 // height of the letters, in the units of the canvas or the world
    public float SmallestSize = 0;          // above 0, the letters shrink down to it until the text fits
    public float LineHeight = 1;            // 1 is the font's own
    public bool Wraps = true;               // breaks lines at the rectangle's width
    public TextSide Side = TextSide.Left;
    public TextLevel Level = TextLevel.Top;
}

/// Where lines stand across their rectangle.
public enum TextSide { Left, Center, Right }

/// Where lines stand between the top and the bottom of their rectangle.
public enum TextLevel { Top, Middle, Bottom }
