using System.Runtime.InteropServices;

namespace Brondelix.Desktop;

/// Limits the memory that the graphics driver and the image decoder take.
static class SystemMemory
{
    const int MmapThreshold = -3;           // the C library's M_MMAP_THRESHOLD
    const int Large = 256 << 10;            // bytes; blocks of this size or more go back to the system as soon as they are freed

    /// Without this, Linux's C library would keep the memory of unpacked textures for later use: 100 MB.
    public static void ReturnLargeBlocksWhenFreed()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { SetOption(MmapThreshold, Large); }
        catch (EntryPointNotFoundException) { }         // another C library, which doesn't keep freed memory
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    static extern int SetOption(int option, int value);
}
