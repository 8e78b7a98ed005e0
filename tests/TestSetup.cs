// Game state lives in statics that belong to the running host, so only one test may own the process at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
