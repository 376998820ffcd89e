namespace Brondelix.Engine;

/// A set of layers, one bit each. To turn a layer number into a mask, use `LayerMask.Of`.
public record struct LayerMask(int Value)
{
    public static readonly LayerMask None = new(0), All = new(-1);

    public static LayerMask Of(int layer) => new(1 << layer);

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        int value = 0;
        foreach (int layer in layers) value |= 1 << layer;
        return new(value);
    }

    public readonly bool Has(int layer) => (Value & 1 << layer) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Value | b.Value);
    public static LayerMask operator &(LayerMask a, LayerMask b) => new(a.Value & b.Value);
    public static LayerMask operator ~(LayerMask a) => new(~a.Value);
}
