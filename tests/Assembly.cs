// The running game is one per process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: Tests.FailOnLoggedErrors]
