using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Text;
using Xunit.Runner.Common;
using Xunit.Sdk;
using Xunit.v3;

namespace Tests;

/// <summary>
/// Plays the tests in several processes, because the running game is one per process. The first process plays none: it starts itself again
/// for each processor, hands each of these workers the next test whenever it is done with one, and passes on the results. Few tests stay in
/// the first process, and so do those under a debugger.
/// </summary>
sealed class SideBySide : XunitTestFramework
{
    const string WorkerMark = "GAME_TESTS_WORKER";

    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) =>
        new Executor(new XunitTestAssembly(assembly, configFilePath: null));

    sealed class Executor(IXunitTestAssembly assembly) : XunitTestFrameworkExecutor(assembly)
    {
        public override async ValueTask RunTestCases(IReadOnlyCollection<IXunitTestCase> tests, IMessageSink sink,
            ITestFrameworkExecutionOptions options, CancellationToken cancellation)
        {
            if (Environment.GetEnvironmentVariable(WorkerMark) != null)
            {
                foreach (var test in ListenForTests().GetConsumingEnumerable(cancellation))
                    await base.RunTestCases([SerializationHelper.Instance.Deserialize<IXunitTestCase>(test)!], sink, options, cancellation);
                return;
            }

            var gigabytes = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 30); // a worker needs up to one
            var workers = Math.Min(Math.Min(Environment.ProcessorCount, gigabytes), tests.Count / 20);
            if (workers < 2 || Debugger.IsAttached) await base.RunTestCases(tests, sink, options, cancellation);
            else await new Distributor(workers).Run(TestAssembly, tests, sink, options, cancellation);
        }

        /// <summary>Also ends this worker, even in the middle of a test, once the first process has closed the input or was killed.</summary>
        static BlockingCollection<string> ListenForTests()
        {
            var tests = new BlockingCollection<string>();
            new Thread(() =>
            {
                using var input = new StreamReader(Console.OpenStandardInput()); // the test framework has closed Console.In
                while (input.ReadLine() is { } test) tests.Add(test);
                Environment.Exit(0);
            }).Start();
            return tests;
        }
    }

    sealed class Distributor(int workers) : XunitTestAssemblyRunner
    {
        protected override async ValueTask<RunSummary> RunTestCollections(XunitTestAssemblyRunnerContext context, Exception? exception)
        {
            var waiting = new ConcurrentQueue<IXunitTestCase>(context.TestCases);
            var summary = new RunSummary();
            foreach (var part in await Task.WhenAll(Enumerable.Range(0, workers).Select(_ => Employ(context, waiting)))) summary.Aggregate(part);
            return summary;
        }

        static async Task<RunSummary> Employ(XunitTestAssemblyRunnerContext context, ConcurrentQueue<IXunitTestCase> waiting)
        {
            var summary = new RunSummary();
            var cancellation = context.CancellationTokenSource;
            Process? worker = null;
            while (!cancellation.IsCancellationRequested && waiting.TryDequeue(out var test))
            {
                var text = SerializationHelper.Instance.Serialize(test);
                worker ??= Start(text);
                if (await Play(text, worker, context.MessageBus, cancellation.Token) is { } result) summary.Aggregate(result);
                else if (!cancellation.IsCancellationRequested)
                {
                    await worker.WaitForExitAsync();
                    var reason = $"The test's process ended with exit code {worker.ExitCode}.";
                    summary.Aggregate(XunitRunnerHelper.FailTestCases(context.MessageBus, cancellation, [test], reason));
                    worker = null;
                }
            }
            if (worker == null) return summary;
            worker.StandardInput.Close();
            await worker.WaitForExitAsync();
            return summary;
        }

        static Process Start(string firstTest)
        {
            var (program, assembly) = (Environment.ProcessPath!, typeof(SideBySide).Assembly.Location);
            var isDotnet = Path.GetFileNameWithoutExtension(program) != Path.GetFileNameWithoutExtension(assembly); // as in "dotnet Tests.dll"
            string[] test = ["-automated", "-run", firstTest];
            return Process.Start(new ProcessStartInfo(program, isDotnet ? [assembly, .. test] : test)
            {
                Environment = { [WorkerMark] = "1" },
                RedirectStandardInput = true, RedirectStandardOutput = true, StandardOutputEncoding = Encoding.UTF8
            })!;
        }

        /// <summary>Gives no result if the worker dies, or if all tests are cancelled.</summary>
        static async Task<RunSummary?> Play(string test, Process worker, IMessageBus results, CancellationToken cancellation)
        {
            var reports = new List<IMessageSinkMessage>();
            try
            {
                await worker.StandardInput.WriteLineAsync(test.AsMemory(), cancellation);
                while (await worker.StandardOutput.ReadLineAsync(cancellation) is { } line)
                {
                    var report = MessageSinkMessageDeserializer.Deserialize(line, null);
                    if (report is ITestCaseMessage or IErrorMetadata) reports.Add(report);
                    if (report is not ITestAssemblyFinished end) continue;
                    foreach (var each in reports) results.QueueMessage(each);
                    return new()
                    {
                        Total = end.TestsTotal, Failed = end.TestsFailed, Skipped = end.TestsSkipped, NotRun = end.TestsNotRun, Time = end.ExecutionTime
                    };
                }
            }
            catch (Exception fault) when (fault is IOException or OperationCanceledException)
            {
                // The worker has died between two tests, or somebody has pressed Ctrl+C.
            }
            return null;
        }
    }
}
