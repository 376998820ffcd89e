using System.Reflection;

namespace Tavik.Helpers;

/// Reads, writes and copies members of any object by name, private ones too.
public static class TavikReflection
{
    const BindingFlags InstanceMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static T GetPrivateFieldValue<T>(object obj, string propName) => (T)FindField(obj, propName).GetValue(obj);
    public static void SetPrivateFieldValue<T>(object obj, string propName, T val) => FindField(obj, propName).SetValue(obj, val);
    public static T GetPrivatePropertyValue<T>(object obj, string propName) => (T)FindProperty(obj, propName).GetValue(obj);
    public static void SetPrivatePropertyValue<T>(object obj, string propName, T val) => FindProperty(obj, propName).SetValue(obj, val);

    // Finds private fields of base classes too.
    static FieldInfo FindField(object obj, string name)
    {
        ArgumentNullException.ThrowIfNull(obj);
        for (var type = obj.GetType(); type is not null; type = type.BaseType)
            if (type.GetField(name, InstanceMembers | BindingFlags.DeclaredOnly) is { } found) return found;
        throw new ArgumentOutOfRangeException("propName", $"Field {name} was not found in Type {obj.GetType().FullName}");
    }

    static PropertyInfo FindProperty(object obj, string name)
    {
        ArgumentNullException.ThrowIfNull(obj);
        return obj.GetType().GetProperty(name, InstanceMembers)
            ?? throw new ArgumentOutOfRangeException("propName", $"Property {name} was not found in Type {obj.GetType().FullName}");
    }

    /// Copies only what the class itself declares, nothing inherited. Both objects must be of the same class.
    public static T GetCopyOf<T>(this Component comp, T other) where T : Component
    {
        var type = comp.GetType();
        if (type != other.GetType()) return null;
        foreach (var property in type.GetProperties(InstanceMembers | BindingFlags.DeclaredOnly))
        {
            if (!property.CanWrite) continue;
            try { property.SetValue(comp, property.GetValue(other)); }
            catch { /* the others are copied all the same */ }
        }
        foreach (var field in type.GetFields(InstanceMembers | BindingFlags.DeclaredOnly)) field.SetValue(comp, field.GetValue(other));
        return comp as T;
    }

    public static T AddComponentCopy<T>(this SceneObject go, T toAdd) where T : Component => (T)go.Add(toAdd.GetType()).GetCopyOf(toAdd);
}
