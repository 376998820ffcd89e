namespace Brondelix.Engine;

/// Moves scene objects, colours them, switches them on and off, and changes fields of their components.
/// Objects are named by their path below the animated one; "" is that object itself.
public class ObjectClip : Clip
{
    public ObjectClip() { }

    public ObjectClip(string name, float length, bool loops = false) : base(name, length, loops) { }

    /// Local position in the plane of play.
    public ObjectClip Place(string path, params ReadOnlySpan<PointKey> keys) => throw new NotImplementedException();

    /// Local angle in degrees.
    public ObjectClip Turn(string path, params ReadOnlySpan<Key> keys) => throw new NotImplementedException();

    /// Local scale in the plane of play.
    public ObjectClip Scale(string path, params ReadOnlySpan<PointKey> keys) => throw new NotImplementedException();

    /// The colour of the object's renderer or UI graphic.
    public ObjectClip Tint(string path, params ReadOnlySpan<ColorKey> keys) => throw new NotImplementedException();

    public ObjectClip Switch(string path, params ReadOnlySpan<SwitchKey> keys) => throw new NotImplementedException();

    /// A float, whole number or bool of a component, by its public name.
    public ObjectClip Field<T>(string path, string member, params ReadOnlySpan<Key> keys) where T : Component => throw new NotImplementedException();
}
