namespace Brondelix.Engine;

/// Moves scene objects, colours them, switches them on and off, and changes fields of their components.
/// Objects are named by their path below the animated object; "" is that object itself.
public class ObjectClip : Clip
{
    public ObjectClip() { }

    public ObjectClip(string name, float length, bool loops = false) : base(name, length, loops) { }

    /// Local position in the plane of play.
    public ObjectClip Place(string path, params ReadOnlySpan<PointKey> keys) => Add(TrackKind.Place, path, keys);

    /// Local angle in degrees.
    public ObjectClip Turn(string path, params ReadOnlySpan<Key> keys) => Add(TrackKind.Turn, path, keys);

    /// Local scale in the plane of play.
    public ObjectClip Scale(string path, params ReadOnlySpan<PointKey> keys) => Add(TrackKind.Scale, path, keys);

    /// The colour of the first component on the object that has one.
    public ObjectClip Tint(string path, params ReadOnlySpan<ColorKey> keys) => Add(TrackKind.Tint, path, keys);

    public ObjectClip Switch(string path, params ReadOnlySpan<SwitchKey> keys) => Add(TrackKind.Switch, path, keys);

    /// A number or bool of a component, by its public name.
    public ObjectClip Field<T>(string path, string member, params ReadOnlySpan<Key> keys) where T : Component
    {
        AddTrack(TrackKind.Field, path, keys).member = $"{typeof(T).Name}.{member}";
        return this;
    }

    /// Changes a colour of a component. `member` is the name of the component's public field or property.
    public ObjectClip ColorField<T>(string path, string member, params ReadOnlySpan<ColorKey> keys) where T : Component
    {
        AddTrack(TrackKind.ColorField, path, keys).member = $"{typeof(T).Name}.{member}";
        return this;
    }

    // Each target may have only one track of a kind: two would add up.
    ObjectClip Add<TKey>(TrackKind kind, string path, ReadOnlySpan<TKey> keys) where TKey : struct, IKey
    {
        if (tracks.Exists(track => track.kind == kind && track.target == path)) throw new ArgumentException($"The clip \"{Name}\" has a second {kind} for \"{path}\": give all its keys in one call");
        AddTrack(kind, path, keys);
        return this;
    }
}
