@echo off
setlocal
rem Builds what changed and starts the game. play --scene NAME builds and opens one scene by itself.
cd /d "%~dp0"
set "scene="
set "before="
for %%a in (%*) do (
    if "%%~a"=="--help" type desktop\help.txt & exit /b
    if "%%~a"=="-h" type desktop\help.txt & exit /b
    if defined before set "scene=%%~a"
    set "before="
    if "%%~a"=="--scene" set "before=yes"
)
dotnet build content -m:1 --nologo -v q -clp:NoSummary -c Release || exit /b 1
dotnet build desktop -m:1 --nologo -v q -clp:NoSummary -c Release || exit /b 1
set "build=" & set "content="
if defined scene set "build=--scene %scene% --into build\scenes\%scene%" & set "content=--content build\scenes\%scene%"
build\bin\content\release\content.exe %build% || exit /b 1
build\bin\desktop\release\brondelix.exe --development %content% %*
