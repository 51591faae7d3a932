// The running game is one per process, so tests take turns in each.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
[assembly: TestFramework(typeof(Tests.SideBySide))]
[assembly: Tests.FailOnLoggedErrors]
