/*
 * Checks that freed native memory stays with the process, by counting the page faults of two equal
 * rounds. The first round fills the heap, and only the second is measured.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Desktop.Shell;

namespace Desktop.Tests.Shell;

[Platform("Linux")]
public class NativeHeapTests
{
    private const int Blocks = 640, BlockSize = 64 << 10, PageSize = 4 << 10;

    [Test]
    public void WhatOneFrameFreedTheNextOneNeedNotFetchAnew()
    {
        NativeHeap.KeepFreedMemory();
        UseAndFree();

        var before = PagesFetched();
        UseAndFree();

        // A round touches 640 * 64 / 4 = 10240 pages; fewer than 1024 may be fetched again.
        Assert.That(PagesFetched() - before, Is.LessThan(Blocks * BlockSize / PageSize / 10));
    }

    private static void UseAndFree()
    {
        var blocks = Enumerable.Range(0, Blocks).Select(_ => Marshal.AllocHGlobal(BlockSize)).ToArray();
        // Linux supplies a page only when it is first touched, so one byte is written to each.
        foreach (var block in blocks)
            for (var at = 0; at < BlockSize; at += PageSize) Marshal.WriteByte(block, at, 1);
        // Nothing is freed until every block has been in use at once.
        Array.ForEach(blocks, Marshal.FreeHGlobal);
    }

    /// <summary>The thread's minor faults: the eighth field after its name.</summary>
    private static long PagesFetched() => long.Parse(File.ReadAllText("/proc/thread-self/stat").Split(") ")[^1].Split(' ')[7], CultureInfo.InvariantCulture);
}
