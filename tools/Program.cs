switch (args)
{
    case ["strategy", var folder]:
        StrategyFiles.Write(folder);
        return 0;
    default:
        Console.Error.WriteLine("strategy FOLDER    works out the strategy charts and writes them into the folder of packaged files");
        return 1;
}
