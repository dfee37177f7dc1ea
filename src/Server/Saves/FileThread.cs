using System.Collections.Concurrent;

namespace Server.Saves;

/// <summary>Writes all files, one after the other, so that no world waits for the disk.</summary>
public sealed class FileThread : IDisposable
{
    private readonly BlockingCollection<Action> _work = [];
    private readonly Thread _thread;

    public FileThread()
    {
        _thread = new(Run) { Name = "files" };
        _thread.Start();
    }

    public void Do(Action work) => _work.Add(work);

    /// <summary>Until everything that was asked for so far is done.</summary>
    public void Finish()
    {
        using var done = new ManualResetEventSlim();
        _work.Add(done.Set);
        done.Wait();
    }

    public void Dispose()
    {
        _work.CompleteAdding();
        _thread.Join();
        _work.Dispose();
    }

    private void Run()
    {
        foreach (var work in _work.GetConsumingEnumerable())
        {
            try { work(); }
            catch (Exception e) { Console.Error.WriteLine(e); }
        }
    }
}
