using System.Runtime.InteropServices;

namespace ROzuredura.Client;

/// <summary>To a program that has windows Windows tells a log-out or a shutdown by a message to each of them, not by a signal.</summary>
internal static class SessionEnd
{
    private const int EndSession = 0x16, ProcedureIndex = -4, MessageBytes = 48;

    /// <summary>The window of the game is busy with the game, so a hidden one listens. The session waits some seconds for the handler.</summary>
    public static void Listen(Action handler) => new Thread(() =>
    {
        IntPtr window = CreateWindowExW(0, "STATIC", "", 0, 0, 0, 0, 0, 0, 0, 0, 0);
        Procedure answer = (target, message, isEnding, data) =>
        {
            if (message == EndSession && isEnding != 0) handler();
            return DefWindowProcW(target, message, isEnding, data);
        };
        SetWindowLongPtrW(window, ProcedureIndex, Marshal.GetFunctionPointerForDelegate(answer));
        byte[] next = new byte[MessageBytes];
        while (GetMessageW(next, window, 0, 0) > 0) { }
        GC.KeepAlive(answer);
    }) { IsBackground = true }.Start();

    private delegate IntPtr Procedure(IntPtr target, uint message, IntPtr isEnding, IntPtr data);

    [DllImport("user32", CharSet = CharSet.Unicode, ExactSpelling = true)]
    private static extern IntPtr CreateWindowExW(
        uint look, string kind, string title, uint style, int x, int y, int width, int height, IntPtr parent, IntPtr menu, IntPtr program, IntPtr data);

    [DllImport("user32", ExactSpelling = true)]
    private static extern IntPtr SetWindowLongPtrW(IntPtr window, int index, IntPtr value);

    [DllImport("user32", ExactSpelling = true)]
    private static extern IntPtr DefWindowProcW(IntPtr window, uint message, IntPtr first, IntPtr second);

    [DllImport("user32", ExactSpelling = true)]
    private static extern int GetMessageW(byte[] next, IntPtr window, uint lowest, uint highest);
}
