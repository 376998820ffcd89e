namespace Tavik.Helpers;

// Converts values, and reads the program's command line.
public static partial class TavikUtility
{
    public static Vector2[] toVector2Array(this Vector3[] points) => Array.ConvertAll(points, static p => p.Flat());
    public static Vector3[] toVector3Array(this Vector2[] points) => Array.ConvertAll(points, static p => p.WithZ(0));

    public static int[] ToInt(this ushort[] shortParam) => Array.ConvertAll(shortParam, static s => (int)s);
    public static int[] ToInt(this short[] shortParam) => Array.ConvertAll(shortParam, static s => (int)s);

    /// Keeps the low 16 bits.
    public static short[] ToShort(this int[] intParam) => Array.ConvertAll(intParam, static i => (short)i);

    public static Vector3 ChangeZ(Vector3 vec, float newZ) => vec with { Z = newZ };
    public static void ChangeZ(ref Vector3 vec, float newZ) => vec.Z = newZ;

    public static MemoryStream GenerateStreamFromString(string s) => new(System.Text.Encoding.UTF8.GetBytes(s ?? ""));

    /// In the content builder, returns the length of a physics step.
    public static float GetEditorDeltaTime(bool unscale) => !App.IsPlaying ? Clock.Step : unscale ? Clock.UnscaledDelta : Clock.Delta;

    public static bool IsCmdArgumentSet(string wantedCommand) => Array.IndexOf(App.Arguments, wantedCommand) >= 0;

    /// Returns the word after this command, or an empty text if there is none.
    public static string GetCmdArgument(string wantedCommand)
    {
        int at = Array.IndexOf(App.Arguments, wantedCommand);
        return at >= 0 && at + 1 < App.Arguments.Length ? App.Arguments[at + 1] : "";
    }
}
