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

    /// <summary>From any thread. What comes after the end, such as the last word of a link, is left out.</summary>
    public void Do(Action work)
    {
        lock (_work)
        {
            if (!_work.IsAddingCompleted) _work.Add(work);
        }
    }

    /// <summary>Until everything that was asked for so far is done.</summary>
    public void Finish()
    {
        using var done = new ManualResetEventSlim();
        _work.Add(done.Set);
        done.Wait();
    }

    public void Dispose()
    {
        lock (_work) _work.CompleteAdding();
        _thread.Join();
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
