namespace Brondelix.Engine;

/// A value at a time of a clip, in seconds, and the ease toward the next key. Written as (0.2f, 30) or (0.2f, 30, Ease.Out).
public record struct Key(float Time, float Value, Ease Ease = Ease.Flow) : IKey
{
    public static implicit operator Key((float time, float value) key) => new(key.time, key.value);
    public static implicit operator Key((float time, float value, Ease ease) key) => new(key.time, key.value, key.ease);
    readonly Vector4 IKey.AsVector => new(Value, 0, 0, 0);
}

/// Written as (0.2f, x, y) or (0.2f, x, y, Ease.Out).
public record struct PointKey(float Time, Vector2 Value, Ease Ease = Ease.Flow) : IKey
{
    public static implicit operator PointKey((float time, float x, float y) key) => new(key.time, new(key.x, key.y));
    public static implicit operator PointKey((float time, float x, float y, Ease ease) key) => new(key.time, new(key.x, key.y), key.ease);
    readonly Vector4 IKey.AsVector => new(Value, 0, 0);
}

/// Written as (0.2f, Color.Red).
public record struct ColorKey(float Time, Color Value, Ease Ease = Ease.Linear) : IKey
{
    public static implicit operator ColorKey((float time, Color value) key) => new(key.time, key.value);
    public static implicit operator ColorKey((float time, Color value, Ease ease) key) => new(key.time, key.value, key.ease);
    readonly Vector4 IKey.AsVector => Value;
}

/// Written as (0.2f, true). The value stays until the next key.
public record struct SwitchKey(float Time, bool Value) : IKey
{
    public static implicit operator SwitchKey((float time, bool value) key) => new(key.time, key.value);
    readonly Ease IKey.Ease => Ease.Hold;
    readonly Vector4 IKey.AsVector => new(Value ? 1 : 0, 0, 0, 0);
}

/// Written as (0.2f, "eye-closed"). The name stays until the next key.
public record struct NameKey(float Time, string Value)
{
    public static implicit operator NameKey((float time, string value) key) => new(key.time, key.value);
}

internal interface IKey
{
    float Time { get; }
    Ease Ease { get; }
    Vector4 AsVector { get; }
}
