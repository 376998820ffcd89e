namespace Tavik.Helpers;

public static class TavikHelper
{
    /// The folder that holds the files made for a platform.
    public static string ToFolderName(Platform _Platform) => _Platform switch
    {
        Platform.IPhone => "iOS",
        Platform.Android => "Android",
        Platform.WindowsAppX86 or Platform.WindowsAppX64 or Platform.WindowsAppArm => "WSA",
        Platform.PS4 => "PS4",
        Platform.XboxOne => "Xbox",
        Platform.Switch => "Switch",
        _ => "Windows",
    };
}
