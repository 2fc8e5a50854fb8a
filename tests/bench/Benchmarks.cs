namespace Tests.Bench;

/// <summary>Runs every benchmark, one after the other, so that none takes time from another.</summary>
static class Benchmarks
{
    /// <param name="only">Runs only the benchmarks whose class name contains this text.</param>
    public static int Run(string only = "")
    {
        var kinds = typeof(IBenchmark).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)) && type.Name.Contains(only, StringComparison.OrdinalIgnoreCase));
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
