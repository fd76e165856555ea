using System.Runtime.InteropServices;

namespace ROzuredura.Client;

/// <summary>
/// On Linux the C library keeps ever larger blocks to itself once some have been freed. Painted pictures come and go by the dozen megabytes:
/// after a tour of all screens the game would hold twice what it needs.
/// </summary>
internal static class SystemMemory
{
    private const int MapThreshold = -3, LargeBytes = 1 << 20;

    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out IntPtr library)) return;
        if (NativeLibrary.TryGetExport(library, "mallopt", out IntPtr option))
            Marshal.GetDelegateForFunctionPointer<SetOption>(option)(MapThreshold, LargeBytes);
    }

    private delegate int SetOption(int option, int value);
}
