using System.Reflection;
using Xunit.v3;

namespace Tests;

/// <summary>Allows this test to log an error that contains the text. Any other logged error fails it.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ExpectErrorAttribute(string text) : Attribute
{
    public string Text => text;
}

/// <summary>Fails each test in which the game logs an error: the game itself survives most errors.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class FailOnLoggedErrorsAttribute : BeforeAfterTestAttribute
{
    static readonly List<string> errors = [];
    static readonly Action<string> output = Log.Output;

    /// <summary>Collects errors from now on, also while a test's class is created or disposed.</summary>
    public static void Listen() => Log.Written += (kind, text, source) =>
    {
        if (kind is not (LogKind.Error or LogKind.Exception)) return;
        lock (errors) errors.Add($"{text}\n{source}");
    };

    public override void After(MethodInfo test, IXunitTest run)
    {
        Log.Output = output;
        SynchronizationContext.SetSynchronizationContext(null); // the context of a scene that has ended drops its tasks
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

    /// <summary>Makes lost tasks report themselves: one that has failed without being awaited does so when it is collected.</summary>
    static void ReportLostTasks()
    {
        GC.Collect(1);
        GC.WaitForPendingFinalizers();
    }
}
