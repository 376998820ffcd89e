namespace Brondelix.Engine;

/// How a text fills its rectangle; see `Text` for what each value means.
public record struct TextStyle(float Size, float SmallestSize = 0, float LineHeight = 1, bool Wraps = true,
    TextAlignment Alignment = TextAlignment.Left, VerticalTextAlignment Level = VerticalTextAlignment.Top);

/// How lines are aligned between the left and the right of their rectangle.
public enum TextAlignment { Left, Center, Right }

/// How lines are aligned between the top and the bottom of their rectangle.
public enum VerticalTextAlignment { Top, Middle, Bottom }
