namespace Brondelix.Engine;

public enum ParameterType { Float = 1, Int = 3, Bool = 4, Trigger = 9 }

/// A value that game code sets and that transitions check.
public class AnimatorParameter
{
    public string name = "";
    public ParameterType type;
    public float start;                            // 1 for a bool that starts as true
}
