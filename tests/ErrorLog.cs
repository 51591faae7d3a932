using System.Reflection;
using Xunit.Sdk;

namespace Tests;

/// <summary>A part of an error that this test provokes. Any other one fails it.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ExpectErrorAttribute(string text) : Attribute
{
    public string Text => text;
}

/// <summary>The game survives most errors and only writes them down. Here each of them fails its test.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class FailOnLoggedErrorsAttribute : BeforeAfterTestAttribute
{
    static readonly List<string> errors = [];
    static readonly Action<string> output = Log.Output;

    /// <summary>From now on, also while a test's class is made or taken down.</summary>
    public static void Listen() => Log.Written += (kind, text, source) =>
    {
        if (kind is not (LogKind.Error or LogKind.Exception)) return;
        lock (errors) errors.Add($"{text}\n{source}");
    };

    public override void After(MethodInfo test)
    {
        Log.Output = output;
        SynchronizationContext.SetSynchronizationContext(null); // a scene that has ended would never let the next test's tasks go on
        ReportLostTasks();
        string[] logged;
        lock (errors)
        {
            logged = [.. errors];
            errors.Clear();
        }
        var expected = test.GetCustomAttributes<ExpectErrorAttribute>().Select(error => error.Text).ToList();
        var faults = logged.Where(error => !expected.Exists(error.Contains)).Distinct().ToList();
        Assert.True(faults.Count == 0, "The game logged errors:\n" + string.Join("\n", faults));
    }

    /// <summary>A task that failed and that nobody awaited reports itself when it is collected.</summary>
    static void ReportLostTasks()
    {
        GC.Collect(1);
        GC.WaitForPendingFinalizers();
    }
}
