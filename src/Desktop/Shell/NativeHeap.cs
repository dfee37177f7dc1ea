using System.Runtime.InteropServices;

namespace Desktop.Shell;

/// <summary>The memory that native libraries get from the C library.</summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1, MapThreshold = -3, Megabyte = 1 << 20;

    /// <summary>
    /// A driver that draws with the processor takes tens of megabytes for each frame and frees them at its end. Linux's C library would hand
    /// them back to the system each time, and fetching them anew, page by page, takes longer than the frame itself. Other libraries are left alone.
    /// </summary>
    public static void KeepFreedMemory()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library)
            || !NativeLibrary.TryGetExport(library, "mallopt", out nint found)) return;

        var set = (delegate* unmanaged<int, int, int>)found;
        set(TrimThreshold, 256 * Megabyte);
        set(MapThreshold, 32 * Megabyte); // no longer adapts by itself once the other one is set
    }
}
