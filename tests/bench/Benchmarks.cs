namespace Tests.Bench;

/// <summary>Runs every benchmark, one after the other, so that none takes time from another.</summary>
static class Benchmarks
{
    public static int Run()
    {
        var kinds = typeof(IBenchmark).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)));
        var failed = false;
        foreach (var kind in kinds.OrderBy(kind => kind.Name, StringComparer.Ordinal))
        {
            try
            {
                foreach (var figure in ((IBenchmark)Activator.CreateInstance(kind)!).Measure()) Console.WriteLine(figure);
            }
            catch (Exception error)
            {
                failed = true;
                Console.Error.WriteLine($"{kind.Name} failed: {error}");
            }
        }

        return failed ? 1 : 0;
    }
}
